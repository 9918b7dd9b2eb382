import { useLayoutEffect, useRef } from 'preact/hooks';
import type { Place } from '../art/island';
import { thingPicture } from '../art/pictures';
import type { SegmentType } from '../model/bundle';
import css from './Path.module.css';

interface Props {
  island: SegmentType;
  thing: Place;
  isMirrored: boolean;
}

/** What bobs, floats or hops for a moment when it comes into view, and then rests. */
export function LivelyThing({ island, thing, isMirrored }: Props) {
  const ref = useRef<HTMLImageElement>(null);
  const [, x, y, , look] = thing;
  const { address, width, height } = thingPicture(island, thing);
  useLayoutEffect(() => {
    const observer = new IntersectionObserver(
      ([entry]) => {
        if (!entry!.isIntersecting) return;
        ref.current!.dataset.seen = '';
        observer.disconnect();
      },
      { threshold: 1 },
    );
    observer.observe(ref.current!);
    return () => observer.disconnect();
  }, []);
  return (
    <img
      ref={ref}
      src={address}
      alt=""
      class={`${css.lively} ${look?.hops ? css.hops : css.bobs}`}
      style={{
        '--x': (isMirrored ? -x : x) - width / 2,
        '--height': 70 - y - 10,
        '--width': width,
        aspectRatio: `${width} / ${height}`,
      }}
    />
  );
}
