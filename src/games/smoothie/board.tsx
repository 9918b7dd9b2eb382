import type { CSSProperties } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { t } from '../../data/texts';
import { ParticleLayer } from '../kit/ParticleLayer';
import { useQuickTap } from '../kit/quickTap';
import { neighbour } from '../kit/TapGrid';
import css from './board.module.css';
import type { SmoothieRound } from './controller';
import { at } from './flights';
import { juices } from './fruits';
import { JuiceLayer } from './juiceLayer';
import { placeFruits } from './layout';
import { BoardMotion } from './motion';
import { pictures } from './pictures';
import { isComplete, type Piece, type Tube } from './rules';

/** Tubes of glass with the fruits in a layer above them, so that these can fly from one to another. */
export function Board({ round }: { round: SmoothieRound }) {
  const layout = round.layout.value;
  const style = { '--width': layout.width, '--height': layout.height } as CSSProperties;
  return (
    <div class={css.slot} style={style}>
      <div class={css.tubes}>
        {round.tubes.value.map((tube, i) => (
          <TubeButton key={i} round={round} index={i} tube={tube} />
        ))}
      </div>
      <Fruits round={round} />
      <div class={css.frame}>
        {round.isBlending.value && <JuiceLayer round={round} />}
        <ParticleLayer particles={round.sparks} />
      </div>
    </div>
  );
}

function TubeButton({ round, index, tube }: { round: SmoothieRound; index: number; tube: Tube }) {
  const { columns, rows, tubes } = round.layout.value;
  const isFull = isComplete(tube);
  const fruits = tube.map(piece => t(`smoothieFruit_${piece.fruit}`)).join(', ');
  return (
    <button
      type="button"
      class={css.tube}
      style={{ transform: at(tubes[index]!), '--juice': isFull ? juices[tube[0]!.fruit] : undefined }}
      data-full={isFull}
      data-blending={isFull && round.isBlending.value}
      data-key={`smoothieTube${index}`}
      data-testid={`smoothieTube${index}`}
      aria-label={t('smoothieTubeLabel', { number: index + 1, fruits: fruits || t('smoothieTubeEmpty') })}
      aria-pressed={round.raised.value === index}
      onKeyDown={event => {
        const next = neighbour(index, event.key, columns, rows);
        if (next === undefined) return;
        event.preventDefault();
        (event.currentTarget.parentElement!.children[next] as HTMLElement | undefined)?.focus();
      }}
      {...useQuickTap(() => round.tap(index))}
    >
      <span class={css.straw} />
      <span class={css.glass} />
    </button>
  );
}

function Fruits({ round }: { round: SmoothieRound }) {
  const layer = useRef<HTMLDivElement>(null);
  const motion = useRef<BoardMotion>();
  const layout = round.layout.value;
  const tubes = round.tubes.value;
  const places = placeFruits(layout, tubes, round.raised.value);
  const isBlending = round.isBlending.value;
  useLayoutEffect(() => {
    const fruits = layer.current!;
    motion.current ??= new BoardMotion(round.scope, fruits.previousElementSibling!.children, fruits.children);
    if (isBlending) motion.current.blend({ layout, places });
    else motion.current.follow({ layout, places });
  });
  const pieces: Piece[] = [];
  for (const piece of tubes.flat()) pieces[piece.id] = piece;
  return (
    <div ref={layer} class={css.fruits} aria-hidden="true">
      {pieces.map(({ id, fruit }) => {
        const Picture = pictures[fruit];
        return (
          <span key={id} class={css.fruit} style={{ transform: at(places[id]!) }}>
            <Picture />
          </span>
        );
      })}
    </div>
  );
}
