import { Block, Foam } from '../art/Ground';
import { type Colours, greyed, islandColours } from '../art/palettes';
import { pictureAddress } from '../art/picture';
import { greyPicture, Thing } from '../art/Thing';
import type { SegmentType } from '../model/bundle';
import { isles } from './isles';

/** An island from afar is 152 units wide, around the middle of its ground. */
export const isleBox = '-100 -104 200 176';

interface Props {
  island: SegmentType;
  /** Not reached yet. */
  grey?: boolean;
  /** Its name for movements. */
  part?: string;
}

export function Isle({ island, grey = false, part }: Props) {
  const key = `isle ${island} ${grey ? 'grey' : ''}`;
  const draw = () => <Drawing island={island} grey={grey} />;
  return <IslePicture name={key} colours={islandColours(island, { grey })} draw={draw} part={part} />;
}

interface PictureProps {
  name: string;
  colours: Colours;
  draw: () => preact.JSX.Element;
  part?: string;
}

export function IslePicture({ name, colours, draw, part }: PictureProps) {
  return <img src={pictureAddress(name, isleBox, colours, draw)} alt="" decoding="sync" data-part={part} />;
}

function Drawing({ island, grey }: { island: SegmentType; grey: boolean }) {
  return (
    <>
      <Foam of="islet" />
      <Block of="islet" />
      <g transform="translate(-18 -12)">
        <Block of="tier" />
      </g>
      {isles[island].things.map(([picture, x, y, width, look]) => (
        <Thing
          key={x}
          picture={grey ? greyPicture(picture) : picture}
          x={x}
          y={y}
          width={width}
          {...look}
          own={look?.own && grey ? greyed(look.own) : look?.own}
        />
      ))}
    </>
  );
}
