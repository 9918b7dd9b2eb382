// Draws the pictures of drawOneLine, proves them and writes the game's data: node tools/checkOneLine.mjs
// To look at some of them instead: node tools/checkOneLine.mjs /tmp/sheet.png fox lion
import { runnerImport } from 'vite';

const { module } = await runnerImport('./tools/oneLine/check.ts', { configFile: false, logLevel: 'error' });
process.exitCode = await module.check(process.argv.slice(2));
