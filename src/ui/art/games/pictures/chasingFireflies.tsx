import { cream, plum, yellow } from '../palette';
import { Ball, Face } from '../shapes';

export default () => (
  <>
    <circle cx="50" cy="56" r="35" fill={yellow} opacity=".22" />
    <circle cx="50" cy="58" r="27" fill={yellow} opacity=".3" />
    <ellipse cx="27" cy="37" rx="17" ry="10" transform="rotate(28 27 37)" fill={cream} opacity=".85" />
    <ellipse cx="73" cy="37" rx="17" ry="10" transform="rotate(-28 73 37)" fill={cream} opacity=".85" />
    <path
      d="M44 27C42 20 38 17 34 17M56 27C58 20 62 17 66 17"
      stroke={plum}
      stroke-width="3.5"
      fill="none"
      stroke-linecap="round"
    />
    <circle cx="50" cy="38" r="14" fill={plum} />
    <Ball x={50} y={57} r={20} fill={yellow} />
    <Face x={50} y={56} size={30} />
    <circle cx="14" cy="74" r="4" fill={yellow} />
    <circle cx="87" cy="66" r="3" fill={yellow} />
    <circle cx="84" cy="15" r="2.5" fill={yellow} />
  </>
);
