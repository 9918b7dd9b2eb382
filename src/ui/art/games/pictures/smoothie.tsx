import Kiwi from '~icons/fluent-emoji-flat/kiwi-fruit';
import Strawberry from '~icons/fluent-emoji-flat/strawberry';
import Tangerine from '~icons/fluent-emoji-flat/tangerine';
import { cream } from '../palette';

const fruit = { x: 2, width: 30, height: 30 };

const tube = (
  <>
    <path d="M1 6v56a16 16 0 0 0 32 0V6z" fill={cream} opacity=".6" />
    <rect x="-2" y="0" width="38" height="8" rx="4" fill={cream} />
  </>
);

export default () => (
  <>
    <g transform="translate(13 12)">
      {tube}
      <Strawberry y="45" {...fruit} />
      <Strawberry y="16" {...fruit} />
    </g>
    <g transform="translate(53 12)">
      {tube}
      <Kiwi y="45" {...fruit} />
      <Tangerine y="16" {...fruit} />
    </g>
  </>
);
