import { FitText } from '../../ui/FitText';
import { Unseen } from '../../ui/Unseen';
import css from './Banner.module.css';

interface Props {
  text: string | undefined;
  /** What others see pointed out on the board. */
  places?: string;
}

/** A line of the lesson. Nothing without a text. */
export function Banner({ text, places }: Props) {
  return (
    <div class={css.place} aria-live="polite">
      {text && (
        <p key={text} class={css.banner}>
          <FitText maxLines={2}>{text}</FitText>
        </p>
      )}
      {places && <Unseen>{places}</Unseen>}
    </div>
  );
}
