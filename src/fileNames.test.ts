import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, it } from 'vitest';

it('no two files are told apart by capitals alone, which many disks and imports do not see', () => {
  const files = ['e2e', 'public', 'src', 'tools'].flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => join(folder, file)),
  );
  // An import leaves the ending out.
  const names = [...new Set(files.map(file => file.replace(/\.\w+$/, '')))].map(name => name.toLowerCase());
  const doubles = names.filter((name, i) => names.indexOf(name) < i);
  expect(doubles).toEqual([]);
});
