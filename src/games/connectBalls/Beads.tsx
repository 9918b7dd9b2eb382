import css from './Beads.module.css';

/** Glass beads on a thread: dashes without length are as round as their ends. Their size is `--bead`. */
export const Beads = ({ d }: { d: string }) => (
  <g class={css.beads}>
    <path d={d} class={css.thread} />
    <path d={d} class={css.rim} />
    <path d={d} class={css.underside} />
    <path d={d} class={css.body} />
    <path d={d} class={css.light} />
  </g>
);
