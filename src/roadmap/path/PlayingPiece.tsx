import type { Ref } from 'preact';
import { useLayoutEffect, useState } from 'preact/hooks';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { useScope } from '../../ui/useScope';
import css from './Path.module.css';
import { placeStyle } from './place';
import type { PathPlace } from './stretches';

/** Vimzo on the stop to play now. It waves for a moment and then stands. */
export function PlayingPiece({ place, pieceRef }: { place: PathPlace; pieceRef: Ref<HTMLDivElement> }) {
  const scope = useScope();
  const [isLively, setLively] = useState(true);
  useLayoutEffect(() => {
    setLively(true);
    return scope.after(4000, () => setLively(false));
  }, [place.height]);
  return (
    <div ref={pieceRef} class={`${css.placed} ${css.piece}`} style={placeStyle(place)}>
      <Vimzo pose={isLively ? 'wave' : 'stand'} size={92} calm={!isLively} />
    </div>
  );
}
