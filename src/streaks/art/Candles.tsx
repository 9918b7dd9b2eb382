import { FlameShape } from '../../ui/art/motion/Flame';
import css from './Candles.module.css';

/** A digit's width, where its wick stands, and its stroke, 100 high. */
const digits: readonly (readonly [width: number, wick: number, stroke: string])[] = [
  [56, 28, 'M28 0C8 0 0 22 0 50s8 50 28 50 28-22 28-50S48 0 28 0z'],
  [27, 27, 'M0 22L27 0V100'],
  [56, 27, 'M1 27C3 9 15 0 28 0 44 0 54 11 54 27 54 52 20 68 1 100H56'],
  [
    56,
    27,
    'M4 13C9 4 18 0 28 0 43 0 52 10 52 24S42 47 25 47C44 47 56 57 56 74S44 100 28 100C15 100 6 95 0 86',
  ],
  [60, 42, 'M42 100V0L0 70H60'],
  [56, 30, 'M50 0H11L6 45C12 39 20 37 28 37 46 37 56 50 56 68S45 100 27 100C15 100 6 95 0 86'],
  [56, 40, 'M40 0C18 16 0 42 0 70 0 89 12 100 28 100S56 88 56 70 44 41 28 41 3 51 0 66'],
  [54, 27, 'M0 0H54L20 100'],
  [
    56,
    28,
    'M28 46C14 46 5 37 5 23S14 0 28 0 51 9 51 23 42 46 28 46zC11 46 0 57 0 73S11 100 28 100 56 89 56 73 45 46 28 46z',
  ],
  [56, 28, 'M16 100C38 84 56 58 56 30 56 11 44 0 28 0S0 12 0 30 12 59 28 59 53 49 56 34'],
];

const thickness = 30;
const gap = 7;
const flameHeight = 74;

interface Props {
  count: number;
  /** Whether the flames flare up, one digit after the other. */
  play?: boolean;
  isLit?: boolean;
  class?: string;
}

/** A number of wax, with a flame on every digit. As large as its place allows. */
export function Candles({ count, play = false, isLit = true, class: extra = '' }: Props) {
  let end = thickness / 2;
  const glyphs = [...String(count)].map(digit => {
    const [width, wick, stroke] = digits[Number(digit)]!;
    const left = end;
    end += width + thickness + gap;
    return { left, wick, stroke };
  });
  const width = end - thickness / 2 - gap;
  const top = -flameHeight;
  const height = flameHeight + 100 + thickness / 2 + 6;
  return (
    <svg
      viewBox={`0 ${top} ${width} ${height}`}
      preserveAspectRatio="xMidYMax"
      class={`${css.candles} ${extra}`}
      aria-hidden="true"
    >
      <linearGradient id="wax" gradientUnits="userSpaceOnUse" x1="0" y1="-14" x2="0" y2="114">
        <stop stop-color="#fff0c8" />
        <stop offset=".45" stop-color="#ffb7ba" />
        <stop offset="1" stop-color="#a281f0" />
      </linearGradient>
      {glyphs.map(({ left, wick, stroke }, i) => (
        <g key={left} transform={`translate(${left})`}>
          <path d={`M${wick}-14v-14`} stroke="#7a4a1d" stroke-width="5" />
          <path d={stroke} stroke="#3f2a80" stroke-width={thickness} transform="translate(7 6)" />
          <path d={stroke} stroke="#5d40ad" stroke-width={thickness} transform="translate(3.5 3)" />
          <path d={stroke} stroke="url(#wax)" stroke-width={thickness} />
          <path d={stroke} stroke="#fff" stroke-width="16" transform="translate(-2 -2)" opacity=".3" />
          <path d={stroke} stroke="#fff" stroke-width="6" transform="translate(-5.5 -5)" opacity=".8" />
          {isLit && (
            <g transform={`translate(${wick - 27} ${top}) scale(.54)`}>
              <g class={play ? css.flares : ''} style={{ '--place': i }}>
                <FlameShape />
              </g>
            </g>
          )}
        </g>
      ))}
    </svg>
  );
}
