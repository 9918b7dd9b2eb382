import type { ComponentChildren } from 'preact';
import type { VimzoPose } from '../art/vimzo/poses';
import { Vimzo } from '../art/vimzo/Vimzo';
import css from './MascotHeader.module.css';

interface Props {
  pose: VimzoPose;
  /** Stands beside the mascot, on the start side. */
  children?: ComponentChildren;
}

/** The mascot on a hill, as wide as the popup. */
export function MascotHeader({ pose, children }: Props) {
  return (
    <div class={css.header}>
      <svg class={css.land} viewBox="0 0 375 206" preserveAspectRatio="xMidYMax slice" aria-hidden="true">
        <circle cx="58" cy="52" r="26" fill="#fff" opacity=".18" />
        <circle cx="318" cy="84" r="12" fill="#fff" opacity=".18" />
        <circle cx="112" cy="96" r="7" fill="#fff" opacity=".22" />
        <path d="M-40 206V150q90-62 210-18t245-26v100z" fill="#a78fe6" />
        <path d="M-40 206V186q120-58 250-22t205-4v46z" fill="#c9b8f4" />
      </svg>
      {children && <div class={css.beside}>{children}</div>}
      <Vimzo pose={pose} size={168} class={css.mascot} />
    </div>
  );
}
