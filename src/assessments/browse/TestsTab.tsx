import { bannerParams } from '../../config/features';
import { t } from '../../data/texts';
import { CategoryList } from '../../ui/CategoryList';
import { CategoryEmblem } from '../emblems/CategoryEmblem';
import { SuggestedTestBanner } from './SuggestedTestBanner';
import {
  activeTestCategory,
  openCatalogTest,
  selectTestCategory,
  suggestedTest,
  testSections,
} from './sections';
import { TestCard } from './TestCard';
import { categoryTitle } from './texts';

/** All tests, by category. */
export default function TestsTab() {
  const suggested = bannerParams.value.bannerTestEnabled ? suggestedTest() : undefined;
  return (
    <CategoryList
      categories={testSections().map(({ category, tests }) => ({
        name: category,
        title: categoryTitle(category),
        picture: <CategoryEmblem category={category} />,
        cards: () =>
          tests.map(test => <TestCard key={test} test={test} onClick={() => openCatalogTest(test)} />),
      }))}
      active={activeTestCategory()}
      onSelect={selectTestCategory}
      filterLabel={t('testsScreenFilterLabel')}
      featured={suggested && <SuggestedTestBanner test={suggested} />}
      testId="testSection"
    />
  );
}
