import type { CSSProperties } from 'preact';
import { ParticleLayer } from '../kit/ParticleLayer';
import { writtenIn } from '../kit/writing';
import css from './board.module.css';
import { LetterCase } from './LetterCase';
import { Passage } from './Passage';
import type { WordPuzzleRound } from './round';
import { Scene } from './Scene';

/** A page that illustrates itself, over a printer's case of letters. */
export function Board({ round }: { round: WordPuzzleRound }) {
  const { language, size } = round.level;
  return (
    <div class={css.desk} {...writtenIn(language)} style={{ '--letters': size } as CSSProperties}>
      <div class={css.sheet} data-board>
        <Scene round={round} />
        <Passage round={round} />
      </div>
      <LetterCase round={round} />
      <ParticleLayer particles={round.scraps} />
    </div>
  );
}
