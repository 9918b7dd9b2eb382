import { Light, Shaded } from '../Shaded';
import css from './Chest.module.css';
import { Sparkle } from './Sparkle';
import { frameSize, type MotionProps, part, useMotion } from './useMotion';

const wood = '#8e6cec';
const gold = '#ffc23d';

interface Props extends MotionProps {
  /** It was opened before and just stands open. */
  isOpen?: boolean;
}

/** Stands closed until it may play; then it shakes, springs open and shows its treasure. */
export function Chest({ size, play = true, isOpen = play, onEnd, class: extra = '' }: Props) {
  const ref = useMotion<SVGSVGElement>({ play, onEnd }, async (scope, chest) => {
    const closed = { transform: 'none' };
    const treasure = scope.animate(
      part(chest, 'treasure'),
      [
        { transform: 'translateY(26px)' },
        { transform: 'translateY(-8px)', offset: 0.6 },
        { transform: 'none' },
      ],
      { duration: 480, delay: 560, easing: 'ease-out', fill: 'backwards' },
    );
    const rays = scope.animate(
      part(chest, 'sparkles'),
      [
        { transform: 'translateY(30px) scale(0)', opacity: 0 },
        { transform: 'none', opacity: 1 },
      ],
      { duration: 460, delay: 640, easing: 'ease-out', fill: 'backwards' },
    );
    const lid = scope.animate(
      part(chest, 'lid'),
      [closed, { transform: 'translateY(-9px) rotate(-34deg)', offset: 0.55 }, {}],
      { duration: 420, delay: 520, easing: 'ease-out', fill: 'backwards' },
    );
    await scope.animate(
      chest,
      {
        transform: [
          'none',
          'rotate(-4deg)',
          'rotate(4deg)',
          'rotate(-5deg)',
          'rotate(5deg)',
          'scale(1.05, .92)',
          'none',
        ],
      },
      { duration: 560, easing: 'ease-in-out' },
    );
    await Promise.all([lid, treasure, rays]);
  });
  return (
    <svg
      ref={ref}
      viewBox="0 0 100 100"
      class={`${css.chest} ${isOpen ? css.open : ''} ${extra}`}
      style={frameSize(size)}
      aria-hidden="true"
    >
      <path d="M16 46h68v20H16z" fill="#3f2a80" />
      {isOpen && (
        <>
          <g data-part="treasure">
            <circle cx="32" cy="48" r="10" fill="#ff9d3c" />
            <circle cx="68" cy="48" r="10" fill="#ff9d3c" />
            <circle cx="50" cy="42" r="13" fill={gold} />
            <circle cx="49" cy="41" r="8" fill="#ffe08a" />
            <path
              d="M60 52l8-9 8 9-8 10z"
              fill="#ff8fa8"
              stroke="#ff8fa8"
              stroke-width="3"
              stroke-linejoin="round"
            />
            <path
              d="M24 52l7-8 7 8-7 9z"
              fill="#7fd8f2"
              stroke="#7fd8f2"
              stroke-width="3"
              stroke-linejoin="round"
            />
          </g>
          <g class={css.sparkles} data-part="sparkles">
            <Sparkle x={83} y={15} size={8} fill="#ffd667" />
            <Sparkle x={95} y={35} size={6} fill="#a98cf5" />
            <Sparkle x={77} y={33} size={5} fill="#ff9d3c" />
          </g>
        </>
      )}
      <g class={css.lid} data-part="lid">
        <Shaded
          d="M12 50V38c0-12 8-20 20-20h36c12 0 20 8 20 20v12c0 2-1 3-3 3H15c-2 0-3-1-3-3z"
          fill={wood}
          rim={5}
        />
        <path d="M26 18h10v35H26zM64 18h10v35H64z" fill="#f3952d" />
        <path d="M26 18h8v35h-8zM64 18h8v35h-8z" fill={gold} />
        <Light d="M18 38q1-8 5-11" width={4} />
      </g>
      <Shaded
        d="M15 51h70c2 0 4 2 4 4v25c0 7-5 12-12 12H23c-7 0-12-5-12-12V55c0-2 2-4 4-4z"
        fill={wood}
        rim={5}
      />
      <path d="M26 51h10v41H26zM64 51h10v41H64z" fill="#f3952d" />
      <path d="M26 51h8v36h-8zM64 51h8v36h-8z" fill={gold} />
      <Shaded
        d="M45 49h10c4 0 6 2 6 6v7c0 6-4 10-11 10s-11-4-11-10v-7c0-4 2-6 6-6z"
        fill="#ffe08a"
        dark="#f3a93a"
        rim={3}
      />
      <path d="M50 57v6" stroke="#7a4a1d" stroke-width="5" stroke-linecap="round" />
    </svg>
  );
}
