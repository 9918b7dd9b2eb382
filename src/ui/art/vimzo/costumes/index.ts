import { signal } from '@preact/signals';
import type { Costume } from './costume';

/** Each costume is fetched when it is first worn. */
const wardrobe = {
  fisher: () => import('./fisher'),
  furCoat: () => import('./furCoat'),
  catch: () => import('./catch'),
  hunter: () => import('./hunter'),
  iceQueen: () => import('./iceQueen'),
  scientist: () => import('./scientist'),
  detective: () => import('./detective'),
  wizard: () => import('./wizard'),
} satisfies Record<string, () => Promise<{ default: Costume }>>;

export type VimzoCostume = keyof typeof wardrobe;

export const vimzoCostumes = Object.keys(wardrobe) as VimzoCostume[];

const ready = signal<Partial<Record<VimzoCostume, Costume>>>({});
const asked = new Set<VimzoCostume>();

/** The costume once it is there; a view that reads it is drawn again then. What can't be fetched is left off. */
export function costumeFor(name: VimzoCostume): Costume | undefined {
  if (!asked.has(name)) {
    asked.add(name);
    const keep = (costume: Costume) => {
      ready.value = { ...ready.value, [name]: costume };
    };
    wardrobe[name]().then(
      module => keep(module.default),
      () => keep({}),
    );
  }
  return ready.value[name];
}
