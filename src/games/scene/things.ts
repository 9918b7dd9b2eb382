import { perGame } from '../../base/games';
import { lazyPicture } from '../../ui/art/lazyPicture';
import { sceneryOf } from './sceneries';

/** What stands on the ground of each game. */
export const sceneThings = perGame(game => {
  const { left, right } = sceneryOf(game);
  return { Left: lazyPicture(left), Right: lazyPicture(right) };
});
