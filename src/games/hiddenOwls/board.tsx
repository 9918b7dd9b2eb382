import { Icon } from '../../ui/art/icons/Icon';
import { TapGrid } from '../kit/TapGrid';
import css from './board.module.css';
import { Owl } from './Owl';
import { cellBeat, type HiddenOwlsRound } from './round';

/** Hollows in the dark, some with an owl inside. */
export function Board({ round }: { round: HiddenOwlsRound }) {
  const { width, height, filledTiles } = round.level;
  return (
    <div class={css.board} data-solved={round.isSolved.value}>
      <TapGrid
        columns={width}
        rows={height}
        name="hiddenOwlsTile"
        beat={cellBeat}
        class={css.grid}
        look={cell => round.lookOf(cell)}
        onTap={cell => round.tap(cell)}
      >
        {cell => (
          <span class={css.hollow}>
            {filledTiles.includes(cell) && (
              <span class={css.perch} style={{ '--turn': filledTiles.indexOf(cell) }}>
                <Owl />
              </span>
            )}
            {round.lookOf(cell) === 'wrong' && <Icon name="close" class={css.nobody} />}
          </span>
        )}
      </TapGrid>
    </div>
  );
}
