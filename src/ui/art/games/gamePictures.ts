import { perGame } from '../../../base/games';
import { gameUIConfig } from '../../../config/levels';
import { lazyPicture } from '../lazyPicture';

/** They are small and come together. A game may have another one for a configured theme. */
export const gamePictures = perGame(game =>
  lazyPicture(async () => {
    const { default: pictures } = await import('./pictures');
    const themed = `./${game}.${gameUIConfig.peek()[game].theme}.tsx`;
    return { default: pictures[themed] ?? pictures[`./${game}.tsx`]! };
  }),
);
