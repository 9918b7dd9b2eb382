import { Shaded } from '../../Shaded';
import { type Costume, coatShape } from './costume';

const cloth = '#f4f1fb';
const glass = '#8fe3dc';

function Lens({ x }: { x: number }) {
  return (
    <g transform={`translate(${x} 102)`}>
      <Shaded d="M0-18a18 18 0 1 1 0 36 18 18 0 0 1 0-36z" fill="#6d5aa8" rim={4} />
      <circle r="11.5" fill={glass} />
      <path d="M-5 2q0-6 6-7" stroke="#fff" stroke-width="3.5" stroke-linecap="round" fill="none" />
    </g>
  );
}

export default {
  shoes: '#5d40ad',
  sleeves: cloth,
  coat: () => (
    <>
      <Shaded d={coatShape} fill={cloth} rim={9} />
      <path d="M82 158l18 22 18-22q-18 2-36 0z" fill="#5d40ad" />
      <path d="M100 180v8" stroke="#cfc6ea" stroke-width="3" stroke-linecap="round" />
      <path d="M124 171h16" stroke="#cfc6ea" stroke-width="3.5" stroke-linecap="round" />
    </>
  ),
  hat: () => (
    <>
      <path d="M30 98q70 14 140 0" stroke="#4a3a80" stroke-width="9" fill="none" />
      <Lens x={79} />
      <Lens x={121} />
    </>
  ),
  held: () => (
    <g transform="translate(-2 -12)">
      <Shaded d="M-7-44H7v20l17 30c5 9 0 16-9 16h-30c-9 0-14-7-9-16l17-30z" fill="#dff6f4" rim={4} />
      <path d="M-15-6h30l7 13c4 7 0 12-7 12h-30c-7 0-11-5-7-12z" fill="#45c98a" />
      <rect x="-11" y="-50" width="22" height="8" rx="4" fill="#b9d9e6" />
      <circle cx="-5" cy="6" r="3.5" fill="#b6f0cf" />
      <circle cx="6" cy="11" r="2.5" fill="#b6f0cf" />
      <circle cx="3" cy="-60" r="4" fill="#45c98a" />
      <circle cx="-5" cy="-71" r="2.8" fill="#45c98a" />
    </g>
  ),
} satisfies Costume;
