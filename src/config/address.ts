/** The document that is served with the app. A build with a gateway asks that one. */
export const configAddress = import.meta.env.VITE_GATEWAY_ADDRESS
  ? undefined
  : `${import.meta.env.BASE_URL}lumora/config.json`;
