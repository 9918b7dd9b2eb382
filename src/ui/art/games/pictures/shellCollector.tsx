import { cream, orange, pink } from '../palette';
import { shade } from '../shapes';

const shell =
  'M50 84C38 84 36 76 34 74C18 68 11 54 14 42C17 28 32 18 50 18S83 28 86 42C89 54 82 68 66 74C64 76 62 84 50 84z';

export default () => (
  <>
    <path d="M0 78C25 68 70 90 100 76V100H0z" fill="#ffe0a8" />
    <path d={shell} fill={pink} />
    <path
      d="M86 42C89 54 82 68 66 74C64 76 62 84 50 84C44 84 41 82 38 79C62 78 78 62 79 30C83 34 85 38 86 42z"
      {...shade}
    />
    <path
      d="M50 74V28M43 73L32 33M57 73L68 33M38 69L20 46M62 69L80 46"
      stroke={cream}
      stroke-width="4.5"
      stroke-linecap="round"
      opacity=".85"
    />
    <circle cx="16" cy="84" r="4" fill={orange} />
  </>
);
