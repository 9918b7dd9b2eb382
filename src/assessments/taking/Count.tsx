import { isMirrored, localizedDigits, t } from '../../data/texts';
import { FitText } from '../../ui/FitText';
import { ProgressLine } from '../../ui/ProgressLine';
import css from './Count.module.css';

/** Which question it is, and of how many. */
export function Count({ current, total }: { current: number; total: number }) {
  const count = isMirrored.value ? `${total}/${current}` : `${current}/${total}`;
  return (
    <div class={css.count}>
      <h1 class={css.text} data-testid="testQuestionTitle">
        <FitText>{t('testScreenQuestion')}</FitText>
        <span data-testid="testQuestionNumber">{localizedDigits(count)}</span>
      </h1>
      <ProgressLine share={current / total} class={css.line} />
    </div>
  );
}
