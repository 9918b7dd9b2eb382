/** A gateway set for the build. */
export const gateway = import.meta.env.VITE_CONFIG_ADDRESS;
/** Without one, the document that is served with the app. */
export const configAddress = gateway || `${import.meta.env.BASE_URL}lumora/config.json`;
