import Pick from '~icons/fluent-emoji-flat/pick';
import { Glyph } from '../glyphs';
import { cream, pink, plum, teal, yellow } from '../palette';

const gem = (x: number, y: number, size: number, fill: string) => (
  <g transform={`translate(${x} ${y}) scale(${size})`} stroke-linejoin="round">
    <path d="M-9-15H9L18 0L9 15H-9L-18 0z" fill={fill} stroke={fill} stroke-width="6" />
    <path d="M9-15L18 0L9 15H-9L-18 0H18z" fill={plum} opacity=".18" stroke="none" />
    <path d="M-9-13L-15-3" stroke={cream} stroke-width="3" opacity=".6" stroke-linecap="round" />
  </g>
);

export default () => (
  <>
    <Pick x="33" y="6" width="56" height="56" />
    {gem(44, 58, 1.35, teal)}
    <Glyph of="1" x={44} y={58} size={24} color={cream} weight={3.2} />
    {gem(78, 76, 0.55, yellow)}
    {gem(18, 27, 0.42, pink)}
  </>
);
