import { perGame } from '../../../base/games';
import { lazyPicture } from '../lazyPicture';

/** They are small and come together. A game may have another one for a configured theme. */
export const gamePictures = perGame(game =>
  lazyPicture(async () => {
    const [{ default: pictures }, { gameUIConfig }] = await Promise.all([
      import('./pictures'),
      import('../../../config/levels'),
    ]);
    const themed = `./${game}.${gameUIConfig.peek()[game].theme}.tsx`;
    return { default: pictures[themed] ?? pictures[`./${game}.tsx`]! };
  }),
);
