import { blue, green, orange, red, yellow } from '../../../ui/art/games/palette';

const bows = [red, orange, yellow, green, blue];

export default () => (
  <>
    {bows.map((color, i) => (
      <circle
        key={color}
        cx="100"
        cy="162"
        r={62 - i * 12}
        fill="none"
        stroke={color}
        stroke-width="12.500"
      />
    ))}
    <ellipse cx="100" cy="206" rx="110" ry="42" fill="#8fd06c" />
    <path d="M30 172a15 15 0 0 1 15-15 19 19 0 0 1 34-2 14 14 0 0 1 13 17z" fill="#fff" />
    <path d="M108 172a13 13 0 0 1 14-14 18 18 0 0 1 33 1 13 13 0 0 1 12 13z" fill="#fff" />
  </>
);
