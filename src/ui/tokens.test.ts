import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

it('texts are sized by --t, which follows the size that the user has set, and not by --w', () => {
  const styles = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(file =>
    /\.css$/.test(file),
  );
  const unmoved = styles.filter(file =>
    /font-size:[^;]*var\(--w\)/.test(readFileSync(`src/${file}`, 'utf8')),
  );
  expect(unmoved).toEqual([]);
});
