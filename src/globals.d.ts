declare const __APP_VERSION__: string;
/** The languages that have a file of texts. */
declare const __TRANSLATIONS__: readonly string[];
