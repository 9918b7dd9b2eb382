import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { readFile, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliDecompress } from 'node:zlib';
import { chromium, type ElementHandle } from '@playwright/test';
import { type Command, elementKey } from './driver';
import type { Engine } from './engine';

/** Contains the oldest supported version, for Linux on x64. */
const source = {
  name: '@sparticuz/chromium',
  version: '115.0.0',
  sha256: '08e957fc4a79f309077c32de5e2aa453ea6dd5935615780c910f9f84f506c9de',
};
/** In milliseconds. */
const downloadTimeout = 120_000;

export const chrome: Engine = {
  name: 'Chrome',
  // `start` downloads it.
  isInstalled: () => true,
  packages: [],
  async start() {
    const browser = await chromium.launch({ executablePath: await download() });
    const page = await browser.newPage({ hasTouch: true });
    const elements: ElementHandle[] = [];
    const commands: Record<Command, (values: Record<string, unknown>) => Promise<unknown>> = {
      url: ({ url }) => page.goto(String(url)),
      back: () => page.goBack(),
      refresh: () => page.reload(),
      screenshot: async () => (await page.screenshot()).toString('base64'),
      async 'execute/sync'({ script, args }) {
        const result = await page.evaluateHandle(`(function () { ${script} })(...${JSON.stringify(args)})`);
        const element = result.asElement();
        if (element) return { [elementKey]: elements.push(element) - 1 };
        // WebDriver has no `undefined`.
        return (await result.jsonValue()) ?? null;
      },
      'element/click': ({ id }) => elements[Number(id)]!.tap(),
    };
    return {
      version: browser.version(),
      send: (command, values = {}) => commands[command](values),
      end: () => browser.close(),
    };
  },
};

/** Returns the path of the browser, which is deleted when this process ends. */
async function download(): Promise<string> {
  const folder = mkdtempSync(join(tmpdir(), 'vexaro-chrome-'));
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  const { name, version, sha256 } = source;
  const args = ['install', '--prefix', folder, '--ignore-scripts', '--fetch-retries=1', `${name}@${version}`];
  await promisify(execFile)('npm', args, { timeout: downloadTimeout });
  const packed = await readFile(join(folder, 'node_modules', name, 'bin/chromium.br'));
  if (createHash('sha256').update(packed).digest('hex') !== sha256) throw new Error(`${name} has changed`);
  const path = join(folder, 'chrome');
  await writeFile(path, await promisify(brotliDecompress)(packed), { mode: 0o755 });
  return path;
}
