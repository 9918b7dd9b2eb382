// Prints how big and how fast the app is: npm run bench -- [sizes | start | levels …]
const measures = import.meta.glob<{ measure: () => Promise<void> }>('./bench/*.ts');

const wanted = process.argv.slice(2);
for (const [file, load] of Object.entries(measures)) {
  if (wanted.length > 0 && !wanted.some(name => file === `./bench/${name}.ts`)) continue;
  await (await load()).measure();
}
process.exit();
