import { greyed } from './mixing';

/** A drawing of `things/` or of an island's folder: the text of its file. */
export type Picture = string;

export interface Look {
  mirrored?: boolean;
  /** In water: no shadow, but a wave before it. */
  swims?: boolean;
  /** In the air: no shadow. */
  floats?: boolean;
  /** An animal: it hops once when it is first seen. */
  hops?: boolean;
  /** Its own colour, where the drawing leaves one open. */
  own?: string;
  /** With the part that the drawing hides by itself. */
  extra?: boolean;
}

interface Drawing {
  width: number;
  height: number;
  /** The place in the drawing that it is held at. */
  middle: number;
  foot: number;
  shapes: string;
}

const drawings = new Map<Picture, Drawing>();

function drawingOf(picture: Picture): Drawing {
  const known = drawings.get(picture);
  if (known) return known;
  const [, box, shapes] = /viewBox="([^"]*)"[^>]*>(.*)<\/svg>/s.exec(picture)!;
  const [left, top, width, height] = box!.split(' ').map(Number) as [number, number, number, number];
  const drawing = { width, height, middle: left + width / 2, foot: top + height, shapes: shapes! };
  drawings.set(picture, drawing);
  return drawing;
}

/** A drawing's height for each unit of its width. */
export function steepnessOf(picture: Picture): number {
  const { width, height } = drawingOf(picture);
  return height / width;
}

const greyPictures = new Map<Picture, Picture>();

/** The same drawing for an island that isn't reached yet. */
export function greyPicture(picture: Picture): Picture {
  const known = greyPictures.get(picture);
  if (known) return known;
  const grey = picture.replace(/#(?:[\da-f]{6}|[\da-f]{3})\b/gi, colour => greyed(colour));
  greyPictures.set(picture, grey);
  return grey;
}

/** What moves for a moment isn't part of the land's picture. */
export const isLively = ({ swims, floats, hops }: Look = {}): boolean => Boolean(swims || floats || hops);

interface Props extends Look {
  picture: Picture;
  /** Where its foot stands. */
  x: number;
  y: number;
  width: number;
}

/** A thing of the islands. Its shapes are static text, which the browser reads faster than we could build them. */
export function Thing({ picture, x, y, width, mirrored, swims, floats, own, extra }: Props) {
  const drawing = drawingOf(picture);
  const scale = width / drawing.width;
  const across = mirrored ? -scale : scale;
  return (
    <>
      <g
        transform={`matrix(${across} 0 0 ${scale} ${x - across * drawing.middle} ${y - scale * drawing.foot})`}
        style={{
          '--own': own,
          '--extra': extra ? 1 : undefined,
          '--shade': swims || floats ? 0 : undefined,
        }}
        dangerouslySetInnerHTML={{ __html: drawing.shapes }}
      />
      {swims && <Ripple x={x} y={y} width={width * 1.2} />}
    </>
  );
}

function Ripple({ x, y, width }: { x: number; y: number; width: number }) {
  const part = width / 3;
  return (
    <path
      d={`M${x - width / 2} ${y - 2}q${part / 2} 6 ${part} 0t${part} 0 ${part} 0`}
      fill="none"
      stroke="#fff"
      stroke-width="4"
      stroke-linecap="round"
    />
  );
}
