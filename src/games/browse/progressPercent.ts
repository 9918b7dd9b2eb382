import { formatNumber } from '../../data/texts';

/** The finished share of something, rounded up: who has begun sees 1, and nobody sees 100 before the end. */
export function progressPercent(done: number, total: number): number {
  const percent = (done * 100) / total;
  return percent >= 99 && percent < 100 ? 99 : Math.min(100, Math.ceil(percent));
}

export const percentText = (percent: number): string => formatNumber(percent / 100, { style: 'percent' });
