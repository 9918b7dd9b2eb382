import { effect, useSignal } from '@preact/signals';
import { useEffect, useRef } from 'preact/hooks';
import Hand from '~icons/fluent-emoji-flat/backhand-index-pointing-up';
import type { GameController } from '../session/GameController';
import css from './TutorialLayer.module.css';

interface Props {
  session: GameController;
}

/** Quietens the scene behind the board during a demonstration. */
export function TutorialShade({ session: { tutorial, definition } }: Props) {
  const isShown = tutorial.isRunning.value && !definition.keepsSceneBright;
  return <div class={css.shade} data-shown={isShown} />;
}

/** The hand that shows the moves. It glides to what the demonstration names, then presses. */
export function TutorialHand({ session: { tutorial } }: Props) {
  const layer = useRef<HTMLDivElement>(null);
  const place = useSignal('translate(50cqw, 60cqh)');
  const { hand, isPressing } = tutorial;
  useEffect(() => {
    let frame = 0;
    // Looked up anew at each press: the board may have moved since the hand set out.
    const stop = effect(() => {
      const key = hand.value?.key;
      void isPressing.value;
      cancelAnimationFrame(frame);
      if (key === undefined) return;
      // The board that the element belongs to may only just be drawn.
      frame = requestAnimationFrame(() => {
        const box = boxOf(key, layer.current!);
        if (box) place.value = `translate(${box.x + box.width / 2}px, ${box.y + box.height / 2}px)`;
      });
    });
    return () => {
      cancelAnimationFrame(frame);
      stop();
    };
  }, []);
  return (
    <div ref={layer} class={`${css.layer} ${css.above}`} aria-hidden="true">
      <span
        class={css.hand}
        style={{ transform: place.value, transitionDuration: `${hand.value?.glide ?? 0}ms, 200ms` }}
        data-shown={hand.value !== undefined}
        data-pressing={isPressing.value}
        data-testid="tutorialHand"
      >
        <Hand class={css.picture} />
      </span>
    </div>
  );
}

/** Leaves only those elements bright that the demonstration speaks of. */
export function TutorialLights({ session: { tutorial } }: Props) {
  const layer = useRef<HTMLDivElement>(null);
  const holes = useSignal('');
  const keys = tutorial.lights.value;
  useEffect(() => {
    const measure = () => {
      holes.value = keys.map(key => holeAround(boxOf(key, layer.current!))).join('');
    };
    const frame = requestAnimationFrame(measure);
    addEventListener('resize', measure);
    return () => {
      cancelAnimationFrame(frame);
      removeEventListener('resize', measure);
    };
  }, [keys]);
  const isShown = keys.length > 0 && holes.value !== '';
  const clip = `path(evenodd, "M0 0H9999V9999H0Z${holes.value}")`;
  return (
    <div ref={layer} class={css.layer}>
      <div class={css.dark} data-shown={isShown} style={isShown ? { clipPath: clip } : undefined} />
    </div>
  );
}

const margin = 6;
const corner = 12;

function holeAround(box: DOMRect | undefined): string {
  if (!box) return '';
  const r = corner;
  const width = box.width + 2 * margin - 2 * r;
  const height = box.height + 2 * margin - 2 * r;
  const arc = (x: number, y: number) => `a${r} ${r} 0 0 1 ${x} ${y}`;
  return (
    `M${box.x - margin + r} ${box.y - margin}h${width}${arc(r, r)}v${height}${arc(-r, r)}` +
    `h${-width}${arc(-r, -r)}v${-height}${arc(r, -r)}Z`
  );
}

/** Where an element of the board lies on the layer. */
function boxOf(key: string, layer: Element): DOMRect | undefined {
  const element = layer.parentElement!.querySelector(`[data-key="${CSS.escape(key)}"]`);
  if (!element) return undefined;
  const box = element.getBoundingClientRect();
  const origin = layer.getBoundingClientRect();
  return new DOMRect(box.x - origin.x, box.y - origin.y, box.width, box.height);
}
