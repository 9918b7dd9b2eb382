import type { ComponentChildren } from 'preact';
import css from './SceneSpace.module.css';

/** The space above the sheet. On tablets, the scene shrinks to fit it. */
export const SceneSpace = ({ children }: { children: ComponentChildren }) => (
  <div class={css.space}>{children}</div>
);
