import { TapGrid } from '../kit/TapGrid';
import css from './board.module.css';
import { Moth } from './Moth';
import { Owl } from './Owl';
import { cellBeat, type HiddenOwlsRound } from './round';
import { Tree } from './Tree';

const gap = 0.05;

/** An old tree at night. Owls live in some of its hollows. */
export function Board({ round }: { round: HiddenOwlsRound }) {
  const { width, height, filledTiles } = round.level;
  const isSolved = round.isSolved.value;
  return (
    <div class={css.board} data-solved={isSolved}>
      <TapGrid
        columns={width}
        rows={height}
        name="hiddenOwlsTile"
        beat={cellBeat}
        gap={gap}
        class={css.grid}
        isBare
        look={cell => round.lookOf(cell)}
        onTap={cell => round.tap(cell)}
        ground={<Tree columns={width} rows={height} gap={gap} isLit={isSolved} />}
      >
        {cell => (
          <span class={css.hollow}>
            {filledTiles.includes(cell) && (
              <span class={css.perch} style={{ '--turn': filledTiles.indexOf(cell) }}>
                <Owl />
              </span>
            )}
            {round.lookOf(cell) === 'wrong' && <Moth />}
          </span>
        )}
      </TapGrid>
    </div>
  );
}
