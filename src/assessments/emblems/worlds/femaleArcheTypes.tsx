import { purple, red, yellow } from '../../../ui/art/games/palette';

export default () => (
  <>
    <g transform="rotate(-45 100 136)">
      <path d="M84 86v100" stroke="#fff" stroke-width="4" />
      <path
        d="M84 84c16 6 38 22 38 52s-22 46-38 52"
        fill="none"
        stroke="#8a4a2e"
        stroke-width="12"
        stroke-linecap="round"
      />
      <path d="M120 118q5 18 0 36" fill="none" stroke={yellow} stroke-width="13" stroke-linecap="round" />
      <path d="M62 136h84" stroke="#c98a4e" stroke-width="7" stroke-linecap="round" />
      <path d="M144 124l20 12-20 12z" fill={red} stroke={red} stroke-width="6" stroke-linejoin="round" />
      <path
        d="M72 136l-14-13H46l10 13-10 13h12z"
        fill={purple}
        stroke={purple}
        stroke-width="4"
        stroke-linejoin="round"
      />
    </g>
  </>
);
