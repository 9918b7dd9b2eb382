import { number } from '../words';

export interface Numeral {
  type: 'numeral';
  value: number;
}

/** In the colour of the text around it. */
export const Draw = ({ value }: Numeral) => (
  <text y={15} text-anchor="middle" font-size={44} font-weight="600" fill="currentColor">
    {number(value)}
  </text>
);

export const tell = ({ value }: Numeral): string[] => [number(value)];
