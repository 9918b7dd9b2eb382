import { capitalise } from '../../base/capitalise';
import type { TestType } from '../../config/names';
import { localizedDigits, t } from '../../data/texts';
import { testCatalogInfo } from '../model/catalogue';
import type { TestCategory } from './sections';

export const categoryTitle = (category: TestCategory): string => t(`testCategory${capitalise(category)}`);

export const questionCountText = (test: TestType): string =>
  t('testsQuestionCount', { count: testCatalogInfo[test].questions });

export const durationText = (test: TestType): string =>
  `${localizedDigits(testCatalogInfo[test].duration)} ${t('testDurationMinute')}`;
