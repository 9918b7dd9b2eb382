import { type TextKey, t } from '../../../data/texts';
import css from './Title.module.css';

/** Stands above a card's content, on a card of its own. */
export const Title = ({ text, class: extra = '' }: { text: TextKey; class?: string }) => (
  <h2 class={`${css.title} ${extra}`}>{t(text)}</h2>
);
