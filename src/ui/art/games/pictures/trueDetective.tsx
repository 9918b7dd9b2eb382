import { cream, orange, purple, yellow } from '../palette';
import { Ball, Face } from '../shapes';

export default () => (
  <>
    <path d="M64 64l19 19" stroke={orange} stroke-width="13" stroke-linecap="round" />
    <path d="M67 72l13 13" stroke={purple} stroke-width="4" stroke-linecap="round" opacity=".35" />
    <circle cx="44" cy="44" r="33" fill={cream} />
    <Ball x={44} y={44} r={25} fill={yellow} />
    <Face x={44} y={44} size={36} />
  </>
);
