import { Glyph } from '../glyphs';
import { cream, orange, pink, plum, yellow } from '../palette';
import { Tile } from '../shapes';

const keys = [
  ['+', orange],
  ['-', cream],
  ['×', pink],
  ['÷', yellow],
] as const;

export default () => (
  <>
    {keys.map(([sign, fill], i) => {
      const x = 16 + (i % 2) * 35;
      const y = 16 + Math.floor(i / 2) * 35;
      return (
        <>
          <Tile x={x} y={y} width={33} fill={fill} />
          <Glyph of={sign} x={x + 16.5} y={y + 15} size={21} color={plum} weight={3} />
        </>
      );
    })}
  </>
);
