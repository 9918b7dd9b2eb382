import type { CSSProperties, VNode } from 'preact';
import { useLayoutEffect, useMemo, useRef } from 'preact/hooks';
import { formatList, t } from '../../data/texts';
import { ParticleLayer } from '../kit/ParticleLayer';
import { useQuickTap } from '../kit/quickTap';
import { neighbour } from '../kit/TapGrid';
import css from './board.module.css';
import { Drink } from './drink';
import { fruitAt, tubeAt } from './flights';
import { juices } from './fruits';
import { placeFruits } from './layout';
import { BoardMotion } from './motion';
import { pictures } from './pictures';
import type { SmoothieRound } from './round';
import { isComplete, type Tube } from './rules';

/** Tubes of glass with the fruits in a layer above them, so that these can fly from one to another. */
export function Board({ round }: { round: SmoothieRound }) {
  const layout = round.layout.value;
  const style = { '--width': layout.width, '--height': layout.height } as CSSProperties;
  return (
    <div class={css.slot} style={style} data-board>
      <div class={css.tubes}>
        {round.tubes.value.map((tube, i) => (
          <TubeButton key={i} round={round} index={i} tube={tube} />
        ))}
      </div>
      <Fruits round={round} />
      {round.isBlending.value && <Drinks round={round} />}
      <div class={css.frame}>
        <ParticleLayer particles={round.sparks} />
      </div>
    </div>
  );
}

function TubeButton({ round, index, tube }: { round: SmoothieRound; index: number; tube: Tube }) {
  const { columns, rows, tubes } = round.layout.value;
  const isFull = isComplete(tube);
  const fruits = formatList(tube.map(piece => t(`smoothieFruit_${piece.fruit}`)));
  return (
    <button
      type="button"
      class={css.tube}
      style={{ transform: tubeAt(tubes[index]!), '--juice': isFull ? juices[tube[0]!.fruit] : undefined }}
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
  const drawings = useMemo(() => drawFruits(tubes), []);
  const places = placeFruits(layout, tubes, round.raised.value);
  const isBlending = round.isBlending.value;
  useLayoutEffect(() => {
    const fruits = layer.current!;
    motion.current ??= new BoardMotion(round.scope, fruits.previousElementSibling!.children, fruits.children);
    if (isBlending) motion.current.blend({ layout, places });
    else motion.current.follow({ layout, places });
  });
  return (
    <div ref={layer} class={css.fruits} aria-hidden="true">
      {places.map((place, id) => (
        <span key={id} class={css.fruit} style={{ transform: fruitAt(place) }}>
          {drawings[id]}
        </span>
      ))}
    </div>
  );
}

/** By the number of the piece. Made once, so that a move compares no drawings. */
function drawFruits(tubes: readonly Tube[]): VNode[] {
  const drawings: VNode[] = [];
  for (const { id, fruit } of tubes.flat()) {
    const Picture = pictures[fruit];
    drawings[id] = <Picture />;
  }
  return drawings;
}

function Drinks({ round }: { round: SmoothieRound }) {
  return (
    <div class={css.drinks}>
      {round.tubes.value.map((tube, i) => {
        return tube[0] && <Drink key={i} fruit={tube[0].fruit} corner={round.layout.value.tubes[i]!} />;
      })}
    </div>
  );
}
