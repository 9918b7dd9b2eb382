import type { RefObject } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { wantsLessMotion } from '../../ui/art/motion/useMotion';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { useScope } from '../../ui/useScope';
import css from './Path.module.css';
import { usePathWindow, useZone } from './PathWindow';
import { placeStyle } from './place';
import type { PathPlace } from './stretches';

interface Props {
  place: PathPlace;
  /** Nothing lies over the path. What happened before is seen now. */
  isSeen: boolean;
  pieceRef: RefObject<HTMLDivElement>;
}

/** Vimzo on the stop to play now. It hops there when the path is seen again, waves for a moment and then stands. */
export function PlayingPiece({ place, isSeen, pieceRef }: Props) {
  const scope = useScope();
  const view = usePathWindow();
  const stood = useRef(place);
  const [isLively, setLively] = useState(true);
  useLayoutEffect(() => {
    if (!isSeen) return;
    const from = stood.current;
    stood.current = place;
    setLively(true);
    const rest = scope.after(4000, () => setLively(false));
    if (from.height !== place.height && !wantsLessMotion()) {
      void scope.animate(pieceRef.current!, wayBetween(from, place), {
        duration: 450,
        delay: 150,
        fill: 'backwards',
      });
    }
    return rest;
  }, [isSeen, place.height]);
  useZone('open', pieceRef, ({ isIntersecting, boundingClientRect, rootBounds }) => {
    const isAbove = boundingClientRect.top < rootBounds!.top;
    view.side.value = isIntersecting ? 'in' : isAbove ? 'above' : 'below';
  });
  return (
    <div ref={pieceRef} class={`${css.placed} ${css.piece}`} style={placeStyle(place)}>
      <Vimzo pose={isLively ? 'wave' : 'stand'} size={92} calm={!isLively} />
    </div>
  );
}

/** One hop in a bow. */
function wayBetween(from: PathPlace, to: PathPlace): Keyframe[] {
  const [right, down] = [from.x - to.x, to.height - from.height];
  const at = (share: number, up: number) =>
    `translate(calc(${right * share} * var(--u)), calc(${down * share - up} * var(--u)))`;
  return [
    { transform: at(1, 0), easing: 'ease-out' },
    { transform: `${at(0.45, 46)} scale(.95, 1.06)`, easing: 'ease-in' },
    { transform: `${at(0, 0)} scale(1.07, .9)`, offset: 0.85 },
    { transform: 'none' },
  ];
}
