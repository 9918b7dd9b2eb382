import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { orders } from './orders';
import { makePicture } from './picture';
import { sketches } from './pictures';
import { findFaults } from './prove';
import { writeSheet } from './sheet';

const folder = 'public/assets/data/drawOneLine';

async function write(made: { name: string; data: unknown }[]): Promise<void> {
  await mkdir(folder, { recursive: true });
  for (const file of await readdir(folder)) {
    if (!made.some(({ name }) => file === `${name}.json`)) await rm(`${folder}/${file}`);
  }
  for (const { name, data } of made) await writeFile(`${folder}/${name}.json`, JSON.stringify(data));
  const drawn = (order: string[]) => order.filter(name => name in sketches);
  const known = { v1: drawn(orders.v1), v2: drawn(orders.v2) };
  await writeFile('src/games/drawOneLine/pictures.json', `${JSON.stringify(known, null, 2)}\n`);
}

/**
 * Draws all pictures and proves that each can be played. Without names, and only if all is well, the game's data are
 * written anew. A file name ending in .png gives a sheet of them to look at.
 */
export async function check(words: string[]): Promise<number> {
  const sheet = words.find(word => word.endsWith('.png'));
  const wanted = words.filter(word => word !== sheet);
  const names = wanted.length ? wanted : orders.v1.filter(name => name in sketches);
  const unknown = Object.keys(sketches).filter(name => !orders.v1.includes(name));
  if (unknown.length) console.error(`not in the order of pictures: ${unknown.join(', ')}`);
  const made = names.map(name => {
    const picture = makePicture(sketches[name]!);
    return { name, ...picture, faults: [...picture.faults, ...findFaults(picture.data)] };
  });
  const faulty = made.filter(({ faults }) => faults.length);
  for (const { name, faults } of faulty) console.error(`${name}: ${faults.join('; ')}`);
  console.log(`${made.length - faulty.length} of ${made.length} pictures are sound`);
  if (sheet) await writeSheet(sheet, made);
  if (faulty.length || unknown.length) return 1;
  if (!wanted.length) await write(made);
  return 0;
}
