import { type TextKey, t } from '../../../data/texts';
import css from './Title.module.css';

/** The title of a card. */
export const Title = ({ text, class: extra = '' }: { text: TextKey; class?: string }) => (
  <h2 class={`${css.title} ${extra}`}>{t(text)}</h2>
);
