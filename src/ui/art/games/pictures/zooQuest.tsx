import { cream, orange, plum, yellow } from '../palette';
import { Ball, shade } from '../shapes';

const locks = Array.from({ length: 11 }, (_, i) => {
  const angle = (i / 11) * 2 * Math.PI - Math.PI / 2;
  return [50 + 28 * Math.cos(angle), 51 + 28 * Math.sin(angle)] as const;
});

/** A lion that looks out of its mane. */
export default () => (
  <>
    <g fill="#b4552b">
      {locks.map(([cx, cy]) => (
        <circle cx={cx} cy={cy} r="13" />
      ))}
    </g>
    <path d="M80 24a41 41 0 0 1-60 54 40 40 0 0 0 60-54z" {...shade} />
    <Ball x={30} y={30} r={8} fill={orange} />
    <Ball x={70} y={30} r={8} fill={orange} />
    <Ball x={50} y={52} r={26} fill={yellow} />
    <ellipse cx="50" cy="64" rx="13" ry="9.5" fill={cream} />
    <ellipse cx="39" cy="49" rx="3.2" ry="4.2" fill={plum} />
    <ellipse cx="61" cy="49" rx="3.2" ry="4.2" fill={plum} />
    <path d="M45 57.5h10c1 0 1.5 1 .8 1.8L51.5 63a2 2 0 0 1-3 0l-4.3-3.7c-.7-.8-.2-1.8.8-1.8z" fill={plum} />
    <path d="M45 67q5 4 10 0M50 63v4.5" fill="none" stroke={plum} stroke-width="2" stroke-linecap="round" />
  </>
);
