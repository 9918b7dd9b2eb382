import { cream, orange, plum, purple, yellow } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <path
      d="M40 150c6 24 40 34 56 14"
      fill="none"
      stroke={purple}
      stroke-width="6"
      stroke-linecap="round"
      stroke-dasharray="0 13"
    />
    <g transform="rotate(14 104 122)">
      <Shaded
        d="M104 124C92 92 56 84 54 104c-1 14 14 22 22 24-12 6-12 30 6 30 14 0 20-16 22-28z"
        fill={orange}
      />
      <Shaded
        d="M104 124c12-32 48-40 50-20 1 14-14 22-22 24 12 6 12 30-6 30-14 0-20-16-22-28z"
        fill={orange}
      />
      <circle cx="72" cy="107" r="8" fill={yellow} />
      <circle cx="136" cy="107" r="8" fill={yellow} />
      <circle cx="84" cy="144" r="6" fill={cream} />
      <circle cx="124" cy="144" r="6" fill={cream} />
      <path
        d="M104 108v44M104 106q-4-14-12-16M104 106q4-14 12-16"
        fill="none"
        stroke={plum}
        stroke-width="5"
        stroke-linecap="round"
      />
      <path d="M104 110v38" stroke={plum} stroke-width="11" stroke-linecap="round" />
    </g>
  </>
);
