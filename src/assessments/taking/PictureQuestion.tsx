import { t } from '../../data/texts';
import { FitText } from '../../ui/FitText';
import { vibrate } from '../../ui/sound/vibrate';
import {
  describeOption,
  describeQuestion,
  OptionPicture,
  type PictureQuestion as Question,
  QuestionPicture,
} from '../pictures';
import css from './PictureQuestion.module.css';
import { QuestionFrame } from './QuestionFrame';
import type { TestSession } from './TestSession';

/** A puzzle in pictures and six answers. */
export function PictureQuestion({ session, question }: { session: TestSession; question: Question }) {
  return (
    <QuestionFrame session={session} label={t(question.kind)}>
      <div
        class={css.picture}
        role="img"
        aria-label={describeQuestion(question)}
        data-testid="testQuestionImage"
      >
        <QuestionPicture question={question} />
      </div>
      <h2 class={css.prompt}>
        <FitText maxLines={2} testId="testQuestion">
          {t(question.kind)}
        </FitText>
      </h2>
      <div class={css.options}>
        {question.options.map((_, option) => (
          <button
            type="button"
            class={css.option}
            aria-label={describeOption(question, option)}
            aria-pressed={session.answer.value === option}
            data-testid={`testOption${option}`}
            onClick={() => {
              vibrate('selection');
              session.choose(option);
            }}
          >
            <OptionPicture question={question} option={option} />
          </button>
        ))}
      </div>
    </QuestionFrame>
  );
}
