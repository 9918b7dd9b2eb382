import { type ComponentType, h } from 'preact';
import type { GameLook } from './games/gamePictures';
import { lazyPicture } from './lazyPicture';

/* Stored values and settings name pictures by file-like paths. This is where such a name becomes a drawing. */

type SnakeCase<Text extends string> = Text extends `${infer First}${infer Rest}`
  ? `${First extends Lowercase<First> ? First : `_${Lowercase<First>}`}${SnakeCase<Rest>}`
  : '';
type Game = SnakeCase<GameLook>;

export type AssetName = `${Game}_icon` | `game_intro_${Game}_icon` | `${Game}_bg` | `${Game}_bg_tablet`;

const games: Record<Game, GameLook> = {
  hidden_owls: 'hiddenOwls',
  smoothie: 'smoothie',
  math_class: 'mathClass',
  basic_math: 'basicMath',
  laundry_service: 'laundryService',
  true_detective: 'trueDetective',
  missing_number: 'missingNumber',
  number_mining: 'numberMining',
  arrows: 'arrows',
  match_the_pair: 'matchThePair',
  robotic_flows: 'roboticFlows',
  draw_one_line: 'drawOneLine',
  draw_one_line_wood: 'drawOneLineWood',
  odd_one_out: 'oddOneOut',
  towers_of_hanoi: 'towersOfHanoi',
  crack_the_code: 'crackTheCode',
  chasing_fireflies: 'chasingFireflies',
  cereal_shuffle: 'cerealShuffle',
  shell_collector: 'shellCollector',
  zoo_quest: 'zooQuest',
  connect_balls: 'connectBalls',
  crosswords: 'crosswords',
  word_puzzle: 'wordPuzzle',
  nonogram: 'nonogram',
  color_block: 'colorBlock',
  arrow_away: 'arrowAway',
  sudoku: 'sudoku',
  vimzodoku: 'vimzodoku',
  word_bubble_sort: 'wordBubbleSort',
};

const gameAssets = Object.entries(games).flatMap(([name, game]) => {
  const icon = lazyPicture(async () => {
    const { GameIcon } = await import('./games/GameIcon');
    return { default: () => h(GameIcon, { game }) };
  });
  const scene = lazyPicture(async () => {
    const { GameScene } = await import('./games/GameScene');
    return { default: () => h(GameScene, { game }) };
  });
  return [
    [`${name}_icon`, icon],
    [`game_intro_${name}_icon`, icon],
    [`${name}_bg`, scene],
    [`${name}_bg_tablet`, scene],
  ] as const;
});

export const assets = Object.fromEntries(gameAssets) as Record<AssetName, ComponentType>;

/** The drawing behind a stored path such as `assets/images/sudoku_icon.webp`, if there is one. */
export function findAsset(path: string): ComponentType | undefined {
  const name = path.replace(/^.*\//, '').replace(/\.\w+$/, '');
  return Object.hasOwn(assets, name) ? assets[name as AssetName] : undefined;
}
