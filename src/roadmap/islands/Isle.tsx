import { Block, Foam } from '../art/Ground';
import { greyed, islandColours } from '../art/palettes';
import { greyPicture, Thing } from '../art/Thing';
import type { SegmentType } from '../model/bundle';
import { isles } from './isles';

interface Props {
  island: SegmentType;
  /** Not reached yet. */
  grey?: boolean;
  /** Its name for movements. */
  part?: string;
}

export const isleBox = '-100 -84 200 156';

/** An island from afar: 152 units wide, around the middle of its ground. */
export function Isle({ island, grey = false, part }: Props) {
  return (
    <svg viewBox={isleBox} style={islandColours(island, { grey })} data-part={part} aria-hidden="true">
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
    </svg>
  );
}
