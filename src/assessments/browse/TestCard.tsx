import { capitalise } from '../../base/capitalise';
import { testLimits } from '../../config/catalogue';
import type { TestType } from '../../config/names';
import { t } from '../../data/texts';
import { GameItemCard } from '../../ui/GameItemCard';
import { TestCover } from '../emblems/TestEmblem';
import css from './TestCard.module.css';
import { durationText, questionCountText } from './texts';

export function TestCard({ test, onClick }: { test: TestType; onClick: () => void }) {
  return (
    <GameItemCard
      class={css.card}
      picture={<TestCover test={test} />}
      title={t(test)}
      subtitle={`${questionCountText(test)} • ${durationText(test)}`}
      isNew={testLimits.value.newTests.includes(test)}
      onClick={onClick}
      testId={`testCard${capitalise(test)}`}
    />
  );
}
