import { Glyph } from '../glyphs';
import { blue, cream, orange, yellow } from '../palette';
import { Ball, shade } from '../shapes';

export default () => (
  <>
    <Ball x={50} y={24} r={12} fill={orange} />
    <Glyph of="B" x={50} y={24} size={13} />
    <ellipse cx="50" cy="50" rx="39" ry="12" fill={cream} />
    <Ball x={31} y={43} r={12.5} fill={yellow} />
    <Glyph of="A" x={31} y={43} size={13} />
    <Ball x={68} y={44} r={12.5} fill={yellow} />
    <Glyph of="C" x={68} y={44} size={13} />
    <path d="M10 50c8 9 72 9 80 0 0 20-10 32-24 35H34C20 82 10 70 10 50z" fill={blue} />
    <path d="M90 50c0 20-10 32-24 35H34c-5-1-9-3-12-6 30 3 53-6 61-25 3-1 6-2 7-4z" {...shade} />
  </>
);
