import { useLayoutEffect, useRef } from 'preact/hooks';
import { wantsLessMotion } from '../../ui/art/motion/useMotion';
import css from './board.module.css';
import type { SmoothieRound } from './controller';
import { juices } from './fruits';
import { paintJuice } from './juice';
import { blendTime } from './timing';

/** Lets the juice rise in all full tubes. */
export function JuiceLayer({ round }: { round: SmoothieRound }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useLayoutEffect(() => {
    const { clientWidth, clientHeight } = canvas.current!;
    const sharpness = Math.min(2, devicePixelRatio);
    canvas.current!.width = clientWidth * sharpness;
    canvas.current!.height = clientHeight * sharpness;
    const pen = canvas.current!.getContext('2d')!;
    const { width, height, tubes } = round.layout.peek();
    const scale = (clientWidth / width) * sharpness;
    const glasses = round.tubes.peek();

    const paint = (time: number) => {
      pen.setTransform(scale, 0, 0, scale, 0, 0);
      pen.clearRect(0, 0, width, height);
      for (const [i, { x, y }] of tubes.entries()) {
        const piece = glasses[i]![0];
        if (!piece) continue;
        pen.setTransform(scale, 0, 0, scale, (x + width / 2) * scale, (y + height / 2) * scale);
        paintJuice(pen, juices[piece.fruit], time);
      }
    };

    let time = wantsLessMotion() ? blendTime : 0;
    return round.scope.frames(elapsed => {
      time = Math.min(blendTime, time + elapsed);
      paint(time / blendTime);
      return time < blendTime;
    });
  }, []);
  return <canvas ref={canvas} class={css.juice} />;
}
