import { Icon } from '../../ui/art/icons/Icon';
import css from './AnswerMark.module.css';

/** Sits on the upper corner of what was answered: right or wrong by shape as well as by colour. */
export function AnswerMark({ isRight }: { isRight: boolean }) {
  return (
    <span class={css.mark} data-right={isRight} data-testid={`mark-${isRight ? 'correct' : 'wrong'}`}>
      <Icon name={isRight ? 'check' : 'close'} />
    </span>
  );
}
