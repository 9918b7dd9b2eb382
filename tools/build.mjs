import { fail, run } from './install.mjs';

/** Builds the app into `dist/`. */
export function buildApp() {
  console.log('Building');
  if (!run(process.execPath, ['node_modules/vite/bin/vite.js', 'build', '--logLevel', 'warn'])) {
    fail('The app could not be built.');
  }
}
