import Owl from '~icons/fluent-emoji-flat/owl';
import { green, yellow } from '../palette';
import { Ball, shade } from '../shapes';

const bush = 'M-4 104V80c4-13 21-15 28-5 6-11 22-11 28 0 7-11 23-10 28 1 7-8 20-5 24 5v23z';

export default () => (
  <>
    <Ball x={82} y={20} r={8} fill={yellow} />
    <path d={bush} transform="translate(-9 -15)" fill={green} />
    <path d={bush} transform="translate(-9 -15)" {...shade} opacity={0.35} />
    <Owl x="9" y="8" width="82" height="82" />
    <path d={bush} fill={green} />
    <path d={bush} transform="translate(2 14)" {...shade} />
  </>
);
