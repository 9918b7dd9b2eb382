import { Icon } from '../../ui/art/icons/Icon';
import { FitText, useFitGroup } from '../../ui/FitText';
import css from './AnswerButtons.module.css';

export type AnswerLook = 'open' | 'correct' | 'wrong';

interface Props {
  answers: readonly string[];
  look: (index: number) => AnswerLook;
  onAnswer: (index: number) => void;
  /** The first part of each button's test id and tutorial key; its number follows. */
  name: string;
  /** The id of the question: whoever comes to an answer hears what it would answer. */
  question?: string;
  columns?: number;
  /** Shows right and wrong by a sign as well. */
  hasMarks?: boolean;
  /** Gives each button another look. */
  class?: string;
}

/** The answers to choose from, in one look for all games of questions. */
export function AnswerButtons(props: Props) {
  const { answers, look, onAnswer, name, question, columns = answers.length } = props;
  const { hasMarks, class: extra = '' } = props;
  const sizes = useFitGroup();
  return (
    <div class={css.row} style={{ '--columns': columns }}>
      {answers.map((answer, index) => (
        <button
          key={answer}
          type="button"
          class={`${css.answer} ${extra}`}
          aria-describedby={question}
          data-look={look(index)}
          data-key={`${name}${index}`}
          data-testid={`${name}${index}`}
          onClick={() => onAnswer(index)}
        >
          <FitText group={sizes}>{answer}</FitText>
          {hasMarks && look(index) !== 'open' && (
            <Icon name={look(index) === 'correct' ? 'check' : 'close'} class={css.mark} />
          )}
        </button>
      ))}
    </div>
  );
}
