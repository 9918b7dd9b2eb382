import type { JSX } from 'preact';
import type { Random } from '../../../../base/random';
import { Glyph, type Sign } from '../glyphs';
import { ridges, stripHeight, stripWidth } from './land';

/*
 * What fills the upper part, tone on tone.
 * Bright specks stay below the band where a page's header has its white text.
 */
const headerHeight = 96;

const spread = (
  random: Random,
  count: number,
  from: number,
  draw: (x: number, y: number, i: number) => JSX.Element,
) =>
  Array.from({ length: count }, (_, i) =>
    draw(
      Math.round(((i + 0.2 + random.next() * 0.6) * stripWidth) / count),
      random.between(from, stripHeight - 24),
      i,
    ),
  );

const hanging = (random: Random, land: 'bushes' | 'peaks' | 'waves', height: number) => (
  <path
    d={ridges[land](random, 0, height / 3)}
    transform={`matrix(1 0 0 -1 0 ${height})`}
    fill="#1c0f3d"
    opacity=".22"
  />
);

export const skies = {
  stars: (random: Random) =>
    spread(random, 60, headerHeight, (x, y) => (
      <circle cx={x} cy={y} r={1 + random.next() * 1.4} fill="#fff" opacity=".55" />
    )),
  clouds: (random: Random) =>
    spread(random, 12, 16, (x, y) => (
      <path
        d="M-46 14a14 14 0 0 1 3-27a22 22 0 0 1 41-8a17 17 0 0 1 28 9a13 13 0 0 1 18 26z"
        transform={`translate(${x} ${y}) scale(${0.8 + random.next() * 0.7})`}
        fill="#fff"
        opacity=".09"
      />
    )),
  bubbles: (random: Random) =>
    spread(random, 34, headerHeight + 16, (x, y) => {
      const r = 5 + random.int(17);
      return (
        <g transform={`translate(${x} ${y})`} fill="none" stroke="#fff" stroke-linecap="round">
          <circle r={r} fill="#fff" stroke="none" opacity=".07" />
          <path
            d={`M${-r * 0.6} ${-r * 0.1}A${r * 0.6} ${r * 0.6} 0 0 1 ${-r * 0.1} ${-r * 0.6}`}
            stroke-width="2"
            opacity=".3"
          />
        </g>
      );
    }),
  lights: (random: Random) =>
    spread(random, 32, headerHeight + 12, (x, y) => {
      const r = 2 + random.next() * 2;
      return (
        <g transform={`translate(${x} ${y})`} fill="#ffe07a">
          <circle r={r * 3.4} opacity=".12" />
          <circle r={r} opacity=".75" />
        </g>
      );
    }),
  leaves: (random: Random) => hanging(random, 'bushes', 34),
  cave: (random: Random) => hanging(random, 'peaks', 44),
  awning: (random: Random) => hanging(random, 'waves', 30),
};
export type SkyKind = keyof typeof skies;

export const signs = (random: Random, set: string) =>
  spread(random, 26, 16, (x, y, i) => (
    <g transform={`rotate(${random.between(-24, 24)} ${x} ${y})`} opacity=".1">
      <Glyph
        of={set[i % set.length] as Sign}
        x={x}
        y={y}
        size={random.between(22, 40)}
        color="#fff"
        weight={2.4}
      />
    </g>
  ));
