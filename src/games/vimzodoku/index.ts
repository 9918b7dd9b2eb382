import { fixedSeed } from '../levels/fixedSeed';
import { defineGame } from '../session/definition';
import { Board } from './board';
import type { VimzodokuLevel } from './level';
import { VimzodokuRound } from './round';
import { ruleLessons } from './ruleLessons';
import { Tools } from './tools';
import { teach } from './tutorial';

export default defineGame<VimzodokuLevel, VimzodokuRound>({
  game: 'vimzodoku',
  createRound: (session, level) => new VimzodokuRound(session, level),
  Board,
  Tools,
  tutorial: teach,
  speaksItself: true,
  ruleLessons,
  seed: fixedSeed,
  guidesFirstLevel: true,
  livesOfExtraLife: 3,
  repeatsExtraLife: true,
});
