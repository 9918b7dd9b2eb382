import { defineQuestion } from '../defineQuestion';

export const growthAreas = defineQuestion({
  name: 'growthAreas',
  title: 'newOnboardingGrowthAreasHeader',
  titleKey: 'onboardingGrowthAreaQuestion',
  pose: 'lookUp',
  question: {
    optionKey: 'onboardingGrowthAreaOption',
    choice: 'several',
    pictures: () => import('./pictures'),
    options: [
      { name: 'solvingChallenges', label: 'newOnboardingGrowthAreas1' },
      { name: 'mindMath', label: 'newOnboardingGrowthAreas2' },
      { name: 'focus', label: 'newOnboardingGrowthAreas3' },
      { name: 'memory', label: 'newOnboardingGrowthAreas4' },
    ],
  },
});
