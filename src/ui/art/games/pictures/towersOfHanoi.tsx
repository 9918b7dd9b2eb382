import { cream, orange, red, violet, yellow } from '../palette';
import { Tile } from '../shapes';

const disks = [violet, yellow, orange, red];

export default () => (
  <>
    <rect x="46" y="13" width="8" height="66" rx="4" fill={cream} />
    <Tile x={12} y={76} width={76} height={11} fill={cream} r={5.5} />
    {disks.map((fill, i) => (
      <Tile x={36 - i * 6.5} y={21 + i * 14} width={28 + i * 13} height={13} fill={fill} r={6.5} lip={2.5} />
    ))}
  </>
);
