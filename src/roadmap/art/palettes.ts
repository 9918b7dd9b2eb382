import type { SegmentType } from '../model/bundle';

/** What every part of an island takes its colours from, as variables: `--top`, `--lit` … */
const parts = ['air', 'sea', 'deep', 'top', 'lit', 'dip', 'wall', 'root', 'leaf', 'glow', 'lip'] as const;

/* In the order of `parts`: the sky above, water near and deep; ground, its light, the path; upper and lower wall; plants, a warm accent, and the lip that hangs over the wall. */
const palettes: Record<SegmentType, string> = {
  iceLand: '#d3e9ff #93c0f8 #6f92ea #eef3ff #ffffff #c6d3fb #a3b5f6 #7c90e6 #5a80da #ff9d3c #c3d1fb',
  tribalJungle: '#bdf0e2 #5ccfcb #2fa6b8 #7fd06a #b5eb8d #f6e2a6 #cb8d56 #985d3f #2a9a66 #ff7a4d #4fb45f',
  ancientEgypt: '#fff0cc #7fcfe6 #3f9fd0 #fbdc93 #fff0c4 #f0c26c #e29f55 #b57237 #3fa98a #3e8ee0 #f2c875',
  pinkJapan: '#ffe6ee #a9b9f5 #7f8fe4 #ffc9da #ffe9f0 #fff3f3 #e5839f #b85a80 #ff8fb4 #e8484a #ff9fbb',
  wizardZone: '#cdbcff #8570dc #5d40ad #a48ff0 #cfc2ff #d9cffd #7757cc #4c3398 #45c9a8 #ffd667 #8a70de',
  coralReefs: '#b4f3ee #3fc3d6 #1f8fbd #ffdcb8 #fff1dc #ffc59c #ff9885 #d9636f #ff6f91 #ffd34f #ffbb95',
  robotFactory: '#eef1fb #c3cdea #94a3cf #d5deee #f4f8ff #b4c1dc #8797be #5a6894 #2fc0b8 #ff8a3c #aebbd8',
  candyLand: '#fff0f6 #ffc9de #f59cc2 #fff1e0 #ffffff #ffc4d9 #f78fb5 #b8608f #6fd3c1 #ff5f8a #ffb3cf',
  moon: '#6a4dc0 #3f2a80 #2b1b55 #e3dff5 #fbfaff #c6bfe6 #a096cf #6f659f #7fd8f2 #ffc23d #c3bbe4',
};

/* The water from an island's landing to the next one's, a colour between each two scenes. */
const waters: Record<SegmentType, string> = {
  iceLand: '#6f92ea #7fa6f0 #8ebaf6 #93c0f8 #8ebbf6 #7fabf0 #63b6e8',
  tribalJungle: '#63b6e8 #45b9c8 #52c6c9 #5ccfcb #5ccfcb #66cfd2 #7fcfe6',
  ancientEgypt: '#7fcfe6 #5cb4dc #6cc3e0 #74c9e3 #7bcde5 #86c9ea #a9b9f5',
  pinkJapan: '#a9b9f5 #9aaaf0 #a9b9f5 #b3b9f7 #b9b9f8 #b7a6f2 #9d87e2',
  wizardZone: '#9d87e2 #7d65d2 #6a4fc0 #5d40ad #674ebb #7560cf #4fa6dc',
  coralReefs: '#4fa6dc #2a9fc6 #35b4cf #3abccf #3fc3d6 #6cc6dc #b8cbe8',
  robotFactory: '#b8cbe8 #a9bbec #b3c2ee #bbc7ec #c6cfec #dcd8f3 #ffd0e4',
  candyLand: '#ffd0e4 #f9b3d1 #fcbdd7 #ffc9de #ffcde1 #f3c0e4 #9a74d4',
  moon: '#9a74d4 #6a4dc0 #5840a8 #4a3494 #3f2b80 #35236d #2b1b55',
};

export const waterOf = (island: SegmentType): string =>
  `linear-gradient(to top, ${waters[island].split(' ').join(', ')})`;

/** Snow, grass, icing drip from the lip; sand, steel and dust don't. */
const dripless: readonly SegmentType[] = ['ancientEgypt', 'robotFactory', 'moon'];

/** Variables by name, for a style. */
export type Colours = Record<`--${string}`, string | undefined>;

/** An island's colours for all that is drawn inside; `grey` for one that isn't reached yet. */
export function islandColours(island: SegmentType, { grey = false } = {}): Colours {
  const colours = palettes[island].split(' ').map(colour => (grey ? greyed(colour) : colour));
  const variables: Colours = Object.fromEntries(parts.map((part, i) => [`--${part}`, colours[i]!]));
  if (dripless.includes(island)) variables['--drip'] = '0';
  if (island === 'tribalJungle') variables['--step'] = grey ? greyed('#f0bd7c') : '#f0bd7c';
  return variables;
}

/** Most of the way to a violet grey of the same brightness. */
export function greyed(colour: string, kept = 0.28): string {
  const [red, green, blue] = channels(colour);
  const light = (red! * 0.3 + green! * 0.59 + blue! * 0.11) / 255;
  return mixed(colour, mixed('#f4f1fc', '#7a70a3', light), kept);
}

const channels = (colour: string): number[] => {
  const full = colour.length === 4 ? colour.replace(/[^#]/g, '$&$&') : colour;
  return [1, 3, 5].map(at => Number.parseInt(full.slice(at, at + 2), 16));
};

function mixed(one: string, other: string, share: number): string {
  const others = channels(other);
  const mix = channels(one).map((value, i) => Math.round(value * share + others[i]! * (1 - share)));
  return `#${mix.map(value => value.toString(16).padStart(2, '0')).join('')}`;
}
