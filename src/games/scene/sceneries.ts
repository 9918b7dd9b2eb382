import type { GameId } from '../../base/games';
import { gameUIConfig } from '../../config/gameUi';
import type { PictureLoader } from '../../ui/art/lazyPicture';
import type { Land } from './land';
import type { SkyKind } from './Sky';

/** What lies behind a game. */
export interface Scenery {
  /** Top, middle and bottom. White text stands at the top … */
  readonly air: readonly [string, string, string];
  /** … and on the ground. */
  readonly ground: string;
  readonly land: Land;
  readonly sky: readonly SkyKind[];
  /** Digits or letters that float in the air. */
  readonly signs?: string;
  /** What becomes of it once a level is won. */
  readonly won?: Pick<Scenery, 'air' | 'ground' | 'sky'>;
  readonly left: PictureLoader;
  readonly right: PictureLoader;
}

const files = import.meta.glob<Scenery>('../*/scenery*.ts', { eager: true, import: 'default' });

export const sceneries: readonly Scenery[] = Object.values(files);

/** A game may have another one for a configured theme, in a file that ends in its name. */
export const sceneryOf = (game: GameId): Scenery =>
  files[`../${game}/scenery.${gameUIConfig.value[game].theme}.ts`] ?? files[`../${game}/scenery.ts`]!;
