import { effect, signal } from '@preact/signals';
import type { Scope } from '../base/scope';

/** Milliseconds without a touch after which the app comes to rest. */
const wakefulFor = 7000;

/** Nobody has touched the app for a while: what repeats itself waits for the next touch. */
export const isResting = signal(false);

/** For what is shown again and again: settles at once, or with the next touch when the app rests. */
export function whenAwake(scope: Scope): Promise<void> {
  return new Promise(resolve => {
    const waiting = scope.child();
    const follow = () => {
      if (isResting.value) return;
      waiting.close();
      resolve();
    };
    waiting.add(effect(follow));
  });
}

/** Movements without an end, such as the mascot's breath, finish their turn and go on with the next touch. */
export function followRest(scope: Scope): void {
  const paused = new Set<Animation>();
  let cancel = () => {};
  const restLater = () => {
    cancel();
    cancel = scope.after(wakefulFor, rest);
  };
  const rest = () => {
    isResting.value = true;
    for (const animation of document.getAnimations()) if (endTurn(animation)) paused.add(animation);
  };
  const wake = () => {
    restLater();
    if (!isResting.peek()) return;
    isResting.value = false;
    for (const animation of paused) goOn(animation);
    paused.clear();
  };
  for (const type of ['pointerdown', 'keydown', 'wheel']) {
    scope.listen(window, type, wake, { capture: true, passive: true });
  }
  // What comes by itself while nobody touches the app moves for a while too.
  scope.listen(document, 'animationstart', () => isResting.peek() && restLater());
  restLater();
}

/** Lets an endless movement run to where it began. Answers whether it was one. */
function endTurn({ effect }: Animation): boolean {
  const { iterations, currentIteration, direction } = effect!.getComputedTiming();
  const element = (effect as KeyframeEffect).target;
  if (iterations !== Number.POSITIVE_INFINITY || element?.closest('[data-tireless]')) return false;
  const turns = (currentIteration ?? 0) + 1;
  const isThereAndBack = direction?.startsWith('alternate');
  effect!.updateTiming({ iterations: isThereAndBack ? turns + (turns % 2) : turns });
  return true;
}

function goOn(animation: Animation): void {
  animation.effect!.updateTiming({ iterations: Number.POSITIVE_INFINITY });
  if ((animation.effect as KeyframeEffect).target?.isConnected) animation.play();
}
