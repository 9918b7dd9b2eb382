import { ink, type Point, type Skin } from './body';
import type { Arm as ArmShape } from './poses';

interface Props {
  shoulder: Point;
  arm: ArmShape;
  skin: Skin;
  sleeve?: string;
}

const along = ([ax, ay]: Point, [bx, by]: Point, t: number): Point => [
  ax + (bx - ax) * t,
  ay + (by - ay) * t,
];

const curve = (from: Point, bend: Point, to: Point) => `M${from.join(' ')}Q${bend.join(' ')} ${to.join(' ')}`;

/** A hand on top of something. */
export function Hand({ at: [x, y], skin: [color] }: { at: Point; skin: Skin }) {
  return (
    <g transform={`translate(${x} ${y})`} stroke="none">
      <circle r="11" cx="1.5" cy="2" fill={ink} opacity=".2" />
      <circle r="11" fill={color} />
    </g>
  );
}

/** A soft arm without joints. A sleeve covers it up to the hand. */
export function Arm({ shoulder, arm, skin: [color], sleeve }: Props) {
  const { elbow, hand, finger } = arm;
  const whole = curve(shoulder, elbow, hand);
  const bend = along(shoulder, elbow, 0.62);
  const cuff = along(bend, along(elbow, hand, 0.62), 0.62);
  return (
    <g fill="none" stroke-linecap="round" stroke={color} stroke-width="17">
      <path d={whole} />
      <circle cx={hand[0]} cy={hand[1]} r="11" fill={color} stroke="none" />
      {finger && <path d={`M${hand.join(' ')}L${finger.join(' ')}`} stroke-width="9" />}
      {sleeve && <path d={curve(shoulder, bend, cuff)} stroke={sleeve} stroke-width="20" />}
    </g>
  );
}
