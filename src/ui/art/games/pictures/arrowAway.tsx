import { cream, orange } from '../palette';

const arrow = {
  'stroke-width': 8,
  fill: 'none',
  'stroke-linecap': 'round',
  'stroke-linejoin': 'round',
} as const;

export default () => (
  <>
    <path d="M18 26H40V48M31 40L40 49L49 40" stroke={cream} {...arrow} />
    <path d="M18 46V80H48M39 71L48 80L39 89" stroke={cream} {...arrow} />
    <path d="M62 82V60H80V18M69 28L80 17L91 28" stroke={orange} {...arrow} />
  </>
);
