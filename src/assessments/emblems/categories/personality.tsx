import { orange, purple } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <Shaded
      d="M14 16c24 8 48 8 72 0 4-1 7 1 7 5 0 40-12 62-43 71C19 83 7 61 7 21c0-4 3-6 7-5z"
      fill={purple}
    />
    <path d="M50 20c12 0 24-1 36-4 4-1 7 1 7 5 0 40-12 62-43 71z" fill={orange} />
    <path
      d="M23 41q8-8 16 0M61 41q8-8 16 0"
      fill="none"
      stroke="#fff"
      stroke-width="7"
      stroke-linecap="round"
    />
    <path d="M30 60q20 20 40 0" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" />
  </>
);
