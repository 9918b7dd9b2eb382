import { defineQuestion } from '../../../../questions/defineQuestion';

export const experience = defineQuestion({
  name: 'experience',
  title: 'adhdOnbExperienceQuestion',
  titleKey: 'adhdExperienceQuestion',
  pose: 'think',
  question: {
    optionKey: 'adhdExperienceOption',
    choice: 'several',
    pictures: () => import('./pictures'),
    options: [
      { name: 'emotionalFluctuation', label: 'adhdOnbExperienceEnumEmotionalFluctuation' },
      { name: 'losingItems', label: 'adhdOnbExperienceEnumLosingItems' },
      { name: 'forgetThings', label: 'adhdOnbExperienceEnumForgetThings' },
      { name: 'mindJumps', label: 'adhdOnbExperienceEnumMindJumps' },
      { name: 'deadlines', label: 'adhdOnbExperienceEnumDeadlines' },
      { name: 'none', label: 'adhdOnbExperienceEnumNone', isExclusive: true },
    ],
  },
});
