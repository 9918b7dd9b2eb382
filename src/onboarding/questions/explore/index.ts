import { defineQuestion } from '../defineQuestion';

export const explore = defineQuestion({
  name: 'explore',
  title: 'newOnboardingExploreHeader',
  titleKey: 'onboardingExploreQuestion',
  pose: 'think',
  question: {
    optionKey: 'onboardingExploreOption',
    choice: 'several',
    isPrivate: true,
    pictures: () => import('./pictures'),
    options: [
      { name: 'iqTestResult', label: 'newOnboardingExplore1' },
      { name: 'levelOfAnxiety', label: 'newOnboardingExplore2' },
      { name: 'adhdType', label: 'newOnboardingExplore3' },
      { name: 'personalityType', label: 'newOnboardingExplore4' },
      { name: 'procrastinationStyle', label: 'newOnboardingExplore5' },
    ],
  },
});
