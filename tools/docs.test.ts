import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { scripts } from '../package.json';

const folders = ['src', 'e2e', 'tools', 'public', 'docs'];
const files = [
  ...readdirSync('.'),
  ...folders.flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => `${folder}/${file}`),
  ),
];
/** Only exist after a build. */
const builtFolders = ['dist/', 'built/'];

/** Paths may be shortened, such as `games/facts.ts`, and contain placeholders, such as `<id>`. */
function fileExists(path: string): boolean {
  const pattern = path.replace(/\/$/, '').replaceAll('.', '\\.').replace(/<\w+>/g, '[^/]+');
  return builtFolders.includes(path) || files.some(file => new RegExp(`(^|/)${pattern}$`).test(file));
}

it('the docs only mention files, names and commands that exist', () => {
  const pages = ['README.md', ...files.filter(file => /^docs.*\.md$/.test(file))];
  const text = pages.map(page => readFileSync(page, 'utf8')).join('\n');
  const quotes = Array.from(text.matchAll(/`([^`\n]+)`/g), ([, quote]) => quote!);
  const paths = [
    ...quotes.filter(quote => /^\w[\w/<>.-]*(\/|\.(tsx?|mjs|css|json|html))$/.test(quote)),
    ...text.match(/\btools\/[\w/.-]+\w/g)!,
  ];
  const code = files.filter(file => /\.(tsx?|mjs|css|html)$|config\.json$/.test(file));
  const words = new Set(code.flatMap(file => readFileSync(file, 'utf8').match(/\w+/g) ?? []));
  const names = quotes.filter(quote => /^\w+(\.\w+)*$/.test(quote) && !paths.includes(quote));
  const commands = Array.from(text.matchAll(/npm run (\w+)/g), ([, command]) => command!);
  expect({
    paths: paths.filter(path => !fileExists(path)),
    names: names.filter(name => !words.has(name.split('.').at(-1)!)),
    commands: commands.filter(command => !Object.hasOwn(scripts, command)),
  }).toEqual({ paths: [], names: [], commands: [] });
});

it('the public pages only link to files that exist', () => {
  const pages = files.filter(file => /^public.*\.html$/.test(file));
  const links = pages.flatMap(page =>
    Array.from(readFileSync(page, 'utf8').matchAll(/(?:href|src)="\/([^"]+)"/g), ([, link]) => link!),
  );
  // The build adds the licences.
  expect(links.filter(link => !files.includes(`public/${link}`) && link !== 'legal/licences.txt')).toEqual(
    [],
  );
});
