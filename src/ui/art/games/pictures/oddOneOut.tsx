import { cream, orange } from '../palette';
import { Ball, Face } from '../shapes';

const places = [
  [32, 32, cream],
  [68, 32, cream],
  [32, 68, cream],
  [68, 68, orange],
] as const;

export default () => (
  <>
    {places.map(([x, y, fill]) => (
      <>
        <Ball x={x} y={y} r={16.5} fill={fill} />
        <Face x={x} y={y} size={24} />
      </>
    ))}
  </>
);
