import { Glyph, type Sign } from '../glyphs';
import { cream, orange, plum } from '../palette';
import { Tile } from '../shapes';

const cells: (Sign | '')[] = ['5', '', '3', '', '7', '', '1', '', '9'];

export default () => (
  <>
    {cells.map((digit, i) => {
      const x = 13 + (i % 3) * 25.5;
      const y = 13 + Math.floor(i / 3) * 25.5;
      const chosen = i === 4;
      return (
        <>
          <Tile x={x} y={y} width={23} fill={chosen ? orange : cream} r={6} lip={2.5} />
          {digit && <Glyph of={digit} x={x + 11.5} y={y + 10.5} size={13} color={chosen ? cream : plum} />}
        </>
      );
    })}
  </>
);
