import { green } from '../../../ui/art/games/palette';
import { Shaded } from '../../../ui/art/Shaded';

export default () => (
  <>
    <path d="M50 92V50" stroke="#2c8f57" stroke-width="8" stroke-linecap="round" />
    <Shaded d="M50 58C28 60 10 48 8 20c24-3 42 10 42 38z" fill={green} />
    <Shaded d="M50 50c-1-24 14-38 42-38 2 26-15 40-42 38z" fill="#8fd06c" />
    <path d="M24 92h52" stroke="#8a5a3c" stroke-width="10" stroke-linecap="round" />
  </>
);
