import { Light, Shaded } from '../../Shaded';
import { poses } from '../poses';
import type { Costume } from './costume';
import { box, Line, oval } from './shapes';

const red = '#ff5b5b';
const orange = '#ff9d3c';
const purple = '#5d40ad';

export default {
  shoes: null,
  beads: red,
  pose: { mouth: 'laugh', right: poses.cheer.right },
  fit: 0.9,
  lift: 20,
  back: () => (
    <>
      <g transform="rotate(-10 100 170)">
        <path d="M6 160q-40 4-50 20 12 2 14 4-10 8-10 10 30 6 48-2z" fill={orange} />
        <path d="M8 168q-22 2-30 12 16 8 30 6z" fill="#ffe066" />
      </g>
      <Shaded d="M48 156C20 140 10 150-8 138c4 18 12 22 4 30 18 0 34 4 52 4z" fill={purple} />
    </>
  ),
  coat: () => (
    <>
      <g transform="rotate(-10 100 170)">
        <Shaded d="M6 154l-18-18q-2-6 6-6l40 14zM6 196l-14 16q0 6 6 5l40-12z" fill={red} rim={4} />
        <Shaded
          d="M4 160q0-8 8-8h120c40 0 66 10 78 26-12 16-38 26-78 26H12q-8 0-8-8z"
          fill="#f4f1fb"
          rim={8}
        />
        <Shaded d="M150 153c30 2 50 12 60 25-10 13-30 23-60 25 8-16 8-34 0-50z" fill={red} rim={6} />
        <Shaded d={oval(112, 178, 14)} fill={purple} rim={3} />
        <circle cx="111" cy="177" r="8.5" fill="#8fdcf7" />
        <path d={box(30, 152, 11, 52, 0)} fill={orange} />
      </g>
      <Line d="M44 158q56 12 112 -8" color={purple} width={13} />
    </>
  ),
  hat: () => (
    <>
      <Line d="M28 106q72 16 144 0" color="#5d3a2a" width={9} />
      {[79, 121].map(x => (
        <>
          <Shaded d={oval(x, 106, 18)} fill="#a8714a" rim={4} />
          <circle cx={x} cy="106" r="11.5" fill="#bfeaff" />
          <Light d={`M${x - 5} 106q0-6 6-7`} width={3.5} opacity={0.9} />
        </>
      ))}
    </>
  ),
} satisfies Costume;
