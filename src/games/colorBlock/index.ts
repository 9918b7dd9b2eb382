import { t } from '../../data/texts';
import { defineGame } from '../session/definition';
import { Board } from './board';
import type { ColorBlockLevel } from './level';
import { ColorBlockRound } from './round';
import { Street } from './Street';
import { Town } from './Town';

export default defineGame<ColorBlockLevel, ColorBlockRound>({
  game: 'colorBlock',
  createRound: (session, level) => new ColorBlockRound(session, level),
  Board,
  Tools: Street,
  ResultPicture: Town,
  prompt: round => t(round.newGate.value === undefined ? 'colorBlockTutorialText' : 'colorBlockTwoColors'),
  *tutorial(round) {
    const exit = round.findWayOut();
    if (!exit) return;
    const { index, direction, gate } = exit;
    yield { wait: 700 };
    yield { point: `colorBlockPiece${index}`, wait: 300 };
    yield { act: () => round.move(index, direction) };
    yield { point: `colorBlockGate${gate}`, glide: 450, wait: 1500 };
  },
});
