declare const __APP_VERSION__: string;
/** The languages that have a file of texts. */
declare const __TRANSLATIONS__: readonly string[];
/** The languages, without their region, that tests are translated to. */
declare const __TEST_LANGUAGES__: readonly string[];
