import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';

it('no file names differ only by case, since many file systems ignore it', () => {
  const files = ['e2e', 'public', 'src', 'tools'].flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => join(folder, file)),
  );
  // Imports have no file extension.
  const names = [...new Set(files.map(file => file.replace(/\.\w+$/, '')))].map(name => name.toLowerCase());
  const duplicates = names.filter((name, i) => names.indexOf(name) < i);
  expect(duplicates).toEqual([]);
});
