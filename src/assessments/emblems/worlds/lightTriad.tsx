import { orange, yellow } from '../../../ui/art/games/palette';
import { Ball, Face } from '../../../ui/art/games/shapes';

export default () => (
  <>
    <path
      d="M100.0 85.0L110.4 101.4L127.5 92.4L128.3 111.7L147.6 112.5L138.6 129.6L155.0 140.0L138.6 150.4L147.6 167.5L128.3 168.3L127.5 187.6L110.4 178.6L100.0 195.0L89.6 178.6L72.5 187.6L71.7 168.3L52.4 167.5L61.4 150.4L45.0 140.0L61.4 129.6L52.4 112.5L71.7 111.7L72.5 92.4L89.6 101.4z"
      fill={orange}
      stroke={orange}
      stroke-width="6"
      stroke-linejoin="round"
    />
    <Ball x={100} y={140} r={38} fill={yellow} />
    <Face x={100} y={139} size={52} />
  </>
);
