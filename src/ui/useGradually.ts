import { useEffect, useState } from 'preact/hooks';

/**
 * How many parts of a long list to draw: `step` more with each frame until all are there. What is in sight comes
 * first, and the page answers in between.
 */
export function useGradually(total: number, step: number): number {
  const [count, setCount] = useState(step);
  useEffect(() => {
    if (count < total) setCount(count + step);
  }, [count, total]);
  return count;
}
