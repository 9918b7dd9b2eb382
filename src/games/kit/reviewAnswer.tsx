import { t } from '../../data/texts';
import { Icon } from '../../ui/art/icons/Icon';
import { Button } from '../../ui/Button';
import { FitText } from '../../ui/FitText';
import { openPopup } from '../../ui/popups/stack';
import { inPrint } from './inPrint';
import css from './reviewAnswer.module.css';

interface Review {
  question: string;
  /** Left out where the answer was only true or false. */
  given?: string;
  /** Left out where the question itself was right. */
  correct?: string;
  /** The first part of the test ids. */
  name: string;
}

/** Shows what the right answer would have been. Settles when the player goes on. */
export function reviewAnswer(review: Review): Promise<unknown> {
  return openPopup<void>(close => <ReviewCard {...review} onNext={() => close()} />, {
    testId: `${review.name}Popup`,
  });
}

function ReviewCard(props: Review & { onNext: () => void }) {
  const { question, correct, name, onNext } = props;
  return (
    <div class={css.card}>
      <span class={css.mark}>
        <Icon name="close" />
      </span>
      <h2 class={css.question} data-testid={`${name}PopupTitle`}>
        <FitText>{inPrint(question)}</FitText>
      </h2>
      {correct === undefined ? (
        <p class={css.verdict}>{t('mathWrongPopupWasRight')}</p>
      ) : (
        <Answers {...props} correct={correct} />
      )}
      <Button onClick={onNext} size="large" testId={`${name}PopupPrimaryButton`}>
        {t('mathWrongPopupNextButton')}
      </Button>
    </div>
  );
}

function Answers({ given, correct, name }: Review & { correct: string }) {
  return (
    <dl class={css.answers}>
      {given !== undefined && (
        <div class={css.wrong}>
          <dd data-testid={`${name}PopupWrongAnswer`}>
            <FitText>{inPrint(given)}</FitText>
          </dd>
          <dt data-testid={`${name}PopupYourAnswerLabel`}>{t('mathWrongPopupYourAnswer')}</dt>
        </div>
      )}
      <div class={css.correct}>
        <dd data-testid={`${name}PopupCorrectAnswer`}>
          <FitText>{inPrint(correct)}</FitText>
        </dd>
        <dt data-testid={`${name}PopupCorrectAnswerLabel`}>{t('mathWrongPopupCorrectAnswer')}</dt>
      </div>
    </dl>
  );
}
