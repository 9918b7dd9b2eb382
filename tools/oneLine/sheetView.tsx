import { render } from 'preact';
import { ColouredPicture } from '../../src/games/drawOneLine/colouredPicture';
import type { PictureData } from '../../src/games/drawOneLine/picture';

interface Shown {
  name: string;
  data: PictureData;
  odd: { x: number; y: number }[];
  knots: { x: number; y: number }[];
}

const { pictures } = window as unknown as { pictures: Shown[] };

function Outline({ data, odd, knots }: Shown) {
  return (
    <svg viewBox="0 0 335 512" fill="none" stroke-linejoin="round" stroke-linecap="round" aria-hidden="true">
      <path d={data.outline.toUpperCase()} stroke="#775b87" stroke-width="10" />
      {knots.map(({ x, y }) => (
        <circle key={`${x} ${y}`} cx={x} cy={y} r="4" fill="#9cf" />
      ))}
      {odd.map(({ x, y }) => (
        <circle key={`${x} ${y}`} cx={x} cy={y} r="9" fill="red" />
      ))}
    </svg>
  );
}

function Sheet() {
  return (
    <div style="display:grid;grid-template-columns:repeat(auto-fill,minmax(330px,1fr));gap:6px">
      {pictures.map(picture => (
        <div key={picture.name} style="border:1px solid #eee;text-align:center">
          <div style="display:grid;grid-template-columns:1fr 1fr">
            <Outline {...picture} />
            <ColouredPicture paint={picture.data.paint} />
          </div>
          {picture.name}
        </div>
      ))}
    </div>
  );
}

render(<Sheet />, document.body);
