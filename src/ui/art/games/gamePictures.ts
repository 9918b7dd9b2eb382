import { perGame } from '../../../base/games';
import { lazyPicture } from '../lazyPicture';

/** With the configuration, which may give a game another one. */
export const fetchGamePictures = () => Promise.all([import('./pictures'), import('../../../config/gameUi')]);

/** They are small and come together. */
export const gamePictures = perGame(game =>
  lazyPicture(async () => {
    const [{ default: pictures }, { gameUIConfig }] = await fetchGamePictures();
    const themed = `./${game}.${gameUIConfig.peek()[game].theme}.tsx`;
    return { default: pictures[themed] ?? pictures[`./${game}.tsx`]! };
  }),
);
