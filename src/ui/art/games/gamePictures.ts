import { perGame } from '../../../base/games';
import { lazyPicture } from '../lazyPicture';

/** They are small and come together. */
export const gamePictures = perGame(game =>
  lazyPicture(async () => {
    const { default: pictures } = await import('./pictures');
    return { default: pictures[`./${game}.tsx`]! };
  }),
);
