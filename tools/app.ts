import { type Browser, chromium } from '@playwright/test';
import { findBrowser, installBrowser } from './browser.mjs';
import { buildApp } from './build.mjs';
import { serve } from './serve.mjs';

let running: Promise<{ browser: Browser; address: string }> | undefined;

/** The built app on a port of its own, and a browser to look at it. Both end with the process. */
export function runApp() {
  running ??= (async () => {
    await installBrowser();
    buildApp();
    return { address: await serve(0), browser: await chromium.launch({ executablePath: findBrowser() }) };
  })();
  return running;
}

/** The build that has all settings, on a port of its own. */
export function serveConnected(): Promise<string> {
  buildApp('--mode', 'connected', '--outDir', 'dist-connected');
  return serve(0, 'dist-connected');
}
