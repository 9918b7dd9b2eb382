import { cream, green, red, yellow } from '../palette';

const colors = [yellow, green, cream, red];

export default () => (
  <>
    {colors.map((color, i) => (
      <path
        d="M50 17L62 29H55.5V38H44.5V29H38z"
        fill={color}
        stroke={color}
        stroke-width="6"
        stroke-linejoin="round"
        transform={`rotate(${i * 90} 50 50) translate(50 50) scale(1.14) translate(-50 -50)`}
      />
    ))}
    <circle cx="50" cy="50" r="5" fill={cream} />
  </>
);
