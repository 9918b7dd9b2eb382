import { FitText } from '../../ui/FitText';
import css from './Banner.module.css';

/** A line of the lesson. Nothing without a text. */
export function Banner({ text }: { text: string | undefined }) {
  return (
    <div class={css.place} aria-live="polite">
      {text && (
        <p key={text} class={css.banner}>
          <FitText maxLines={2}>{text}</FitText>
        </p>
      )}
    </div>
  );
}
