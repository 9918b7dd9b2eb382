import { formatCompactNumber, formatNumber, t } from '../data/texts';
import { FitText } from '../ui/FitText';
import css from './Figure.module.css';

interface Props {
  value: string;
  label: string;
  /** Begins the names of its elements. */
  name: string;
}

/** A number with its name below. */
export function Figure({ value, label, name }: Props) {
  return (
    <div class={css.figure}>
      <dt class={css.label}>
        <FitText maxLines={2} testId={`${name}Label`}>
          {label}
        </FitText>
      </dt>
      <dd class={css.value}>
        <FitText testId={`${name}Value`}>{value}</FitText>
      </dd>
    </div>
  );
}

/** What both the overall card and the skills tell of themselves. */
export function ScoreAndLevels({ score, levels, name }: { score: number; levels: number; name: string }) {
  return (
    <>
      <Figure
        name={`${name}TotalScore`}
        value={formatCompactNumber(score)}
        label={t('progressScreenAvgScore')}
      />
      <Figure
        name={`${name}LevelPlayed`}
        value={formatNumber(levels, { useGrouping: false })}
        label={t('progressScreenLevelPlayed')}
      />
    </>
  );
}
