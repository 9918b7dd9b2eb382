import type { CSSProperties } from 'preact';
import css from './ProgressLine.module.css';

interface Props {
  /** From 0 to 1. */
  share: number;
  /** Where it grows from when it is first shown. */
  from?: number;
  class?: string;
}

/** How much of something is done. A text beside it says the same. */
export function ProgressLine({ share, from = share, class: extra = '' }: Props) {
  const style = { '--share': Math.min(1, share), '--from': Math.min(1, from) } as CSSProperties;
  return (
    <div class={`${css.track} ${extra}`} style={style} aria-hidden="true">
      <span class={css.fill} />
    </div>
  );
}
