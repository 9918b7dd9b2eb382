import { bead } from './body';
import css from './Vimzo.module.css';

/** Three dots that rise while Vimzo thinks. */
export function Thought() {
  const dots = [
    [186, 38, 4],
    [192, 23, 5.5],
    [186, 4, 8],
  ] as const;
  return (
    <>
      {dots.map(([x, y, r], i) => (
        <circle class={css.puff} style={{ '--place': i }} cx={x} cy={y} r={r} fill={bead} />
      ))}
    </>
  );
}

export function Dream() {
  return (
    <g fill="none" stroke={bead} stroke-linecap="round" stroke-linejoin="round">
      <path class={css.puff} style={{ '--place': 0 }} d="M144 26h11l-11 13h11" stroke-width="5" />
      <path class={css.puff} style={{ '--place': 1 }} d="M166-2h15l-15 17h15" stroke-width="6" />
    </g>
  );
}
