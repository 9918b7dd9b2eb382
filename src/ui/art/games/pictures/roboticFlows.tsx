import { orange, plum, teal, yellow } from '../palette';
import { Ball } from '../shapes';

const flows = [
  { color: orange, line: 'M27 27V73H50', ends: [27, 27, 50, 73] },
  { color: teal, line: 'M50 50V27H73', ends: [50, 50, 73, 27] },
  { color: yellow, line: 'M73 50V73', ends: [73, 50, 73, 73] },
] as const;

export default () => (
  <>
    <rect x="12" y="12" width="76" height="76" rx="16" fill={plum} opacity=".55" />
    {flows.map(({ color, line, ends: [x1, y1, x2, y2] }) => (
      <>
        <path d={line} stroke={color} stroke-width="9" fill="none" stroke-linejoin="round" />
        <Ball x={x1} y={y1} r={9.5} fill={color} />
        <Ball x={x2} y={y2} r={9.5} fill={color} />
      </>
    ))}
  </>
);
