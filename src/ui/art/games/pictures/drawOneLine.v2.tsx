import Pencil from '~icons/fluent-emoji-flat/pencil';
import { cream } from '../palette';

const line = { fill: 'none', 'stroke-linecap': 'round', 'stroke-linejoin': 'round' } as const;
const head = 'M66 75C80 69 84 54 76 41L75 16L58 31H36L19 16L18 41C8 58 20 80 47 80C54 80 61 79 66 75';

/* The same cat, carved into a board. */
export default () => (
  <>
    <path d="M0 0h100v100H0z" fill="#d99a58" />
    <path d="M0 24q50-9 100 0M0 52q50 11 100 0M0 88q50-9 100 0" stroke="#bf8146" stroke-width="3" {...line} />
    <path d={head} stroke="#642008" stroke-width="9" {...line} />
    <path d={head} stroke={cream} stroke-width="3" stroke-dasharray="150 400" {...line} />
    <path d="M36 50v3M58 50v3" stroke="#642008" stroke-width="8" {...line} />
    <Pencil x="62" y="40" width="40" height="40" />
  </>
);
