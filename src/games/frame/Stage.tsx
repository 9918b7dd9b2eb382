import { useComputed, useSignal } from '@preact/signals';
import type { GameController } from '../session/GameController';
import { Waiting } from './Loading';
import { PromptArea } from './PromptArea';
import css from './Stage.module.css';

/** Where the game itself stands: prompt, board and tools. Whenever the player may not play, nothing there answers. */
export function Stage({ session }: { session: GameController }) {
  const { tutorial, isHeld, isEndShown, isLevelEnding, hasFailedToLoad } = session;
  const hasPlayed = useSignal(false);
  const state = useComputed(() => {
    if (isEndShown.value || hasFailedToLoad.value) return 'away';
    return isLevelEnding.value ? 'ending' : 'open';
  });
  const isLocked = useComputed(() => state.value !== 'open' || isHeld.value || tutorial.locksBoard.value);
  return (
    <div class={css.stage} data-state={state.value}>
      <PromptArea session={session} hasPlayed={hasPlayed} />
      <div
        class={css.play}
        inert={isLocked.value}
        onPointerDownCapture={() => {
          hasPlayed.value = session.phase.peek() === 'playing';
        }}
      >
        <OpenRound session={session} />
      </div>
    </div>
  );
}

function OpenRound({ session }: { session: GameController }) {
  const { Board, Tools } = session.definition;
  const open = session.openRound.value;
  if (!open) return <Waiting />;
  return (
    <div key={open.id} class={css.round}>
      <div class={css.board} data-testid="gameBoard">
        <Board round={open.round} />
      </div>
      {Tools && (
        <div class={css.tools}>
          <Tools round={open.round} />
        </div>
      )}
    </div>
  );
}
