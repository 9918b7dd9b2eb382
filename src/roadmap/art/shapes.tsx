/* Shapes that all islands share, besides the blocks. Each is drawn around 0, 0. */

interface StepsProps {
  count: number;
}

/** Steps that lead down from 0, 0. */
export function Stairs({ count }: StepsProps) {
  return (
    <>
      <rect x="-30" y="-6" width="60" height={count * 10 + 7} rx="9" fill="var(--wall)" />
      {Array.from({ length: count }, (_, i) => (
        <>
          <rect x="-25" y={-3 + i * 10} width="50" height="9" rx="4" fill="var(--root)" opacity=".7" />
          <rect x="-25" y={-5 + i * 10} width="50" height="7.5" rx="3.7" fill="var(--step, var(--lit))" />
        </>
      ))}
    </>
  );
}

/** A path on the ground, with white dots. */
export function Path({ along }: { along: string }) {
  return (
    <g fill="none">
      <path d={along} stroke="var(--wall)" stroke-width="39" opacity=".5" />
      <path d={along} stroke="var(--dip)" stroke-width="33" />
      <path
        d={along}
        stroke="var(--lit)"
        stroke-width="5"
        opacity=".9"
        stroke-linecap="round"
        stroke-dasharray="0 15"
      />
    </g>
  );
}

/** A path over water, made of white dots. */
export function Trail({ along }: { along: string }) {
  return (
    <path
      d={along}
      fill="none"
      stroke="#fff"
      stroke-width="6"
      stroke-linecap="round"
      stroke-dasharray="0 15"
      opacity=".85"
    />
  );
}

/** The podium of a Vimzo to win. */
export function Podium() {
  return (
    <>
      <ellipse cx="4" cy="4" rx="39" ry="16" fill="#2b1b55" opacity=".15" />
      <path d="M-34-4v7a34 14 0 0 0 68 0v-7z" fill="var(--wall)" />
      <ellipse cy="-4" rx="34" ry="14" fill="var(--lit)" />
    </>
  );
}

export function Cloud({ opacity = 1 }: { opacity?: number }) {
  return (
    <path
      d="M-70 20a20 20 0 0 1 4-39 30 30 0 0 1 52-14 34 34 0 0 1 58 10 22 22 0 0 1 26 21 22 22 0 0 1-20 22z"
      fill="#fff"
      opacity={opacity}
    />
  );
}

export function Wave({ width }: { width: number }) {
  const part = width / 6;
  return (
    <path
      d={`M${-width / 2} 0q${part / 2} 9 ${part} 0${`t${part} 0`.repeat(5)}`}
      fill="none"
      stroke="#fff"
      stroke-width="5"
      stroke-linecap="round"
    />
  );
}
