import Socks from '~icons/fluent-emoji-flat/socks';
import Shirt from '~icons/fluent-emoji-flat/t-shirt';
import { orange } from '../palette';
import { shade } from '../shapes';

const basket = 'M17 54h66a4 4 0 0 1 4 5l-5 22a10 10 0 0 1-10 8H28a10 10 0 0 1-10-8l-5-22a4 4 0 0 1 4-5z';

export default () => (
  <>
    <Socks x="54" y="17" width="38" height="38" transform="rotate(14 73 36)" />
    <Shirt x="14" y="9" width="52" height="52" transform="rotate(-8 40 35)" />
    <path d={basket} fill={orange} />
    <path
      d="M87 59l-5 22a10 10 0 0 1-10 8H28a10 10 0 0 1-10-8h48a10 10 0 0 0 10-8l3-19h4a4 4 0 0 1 4 5z"
      {...shade}
    />
    <path d="M30 65v11M43 65v11M56 65v11M69 65v11" stroke="#b85f16" stroke-width="5" stroke-linecap="round" />
  </>
);
