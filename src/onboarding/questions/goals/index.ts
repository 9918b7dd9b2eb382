import { defineQuestion } from '../defineQuestion';

export const goals = defineQuestion({
  name: 'goals',
  title: 'newOnboardingGoalsHeader',
  titleKey: 'onboardingGoalsQuestion',
  pose: 'wave',
  question: {
    optionKey: 'onboardingGoalOption',
    choice: 'several',
    isPrivate: true,
    pictures: () => import('./pictures'),
    options: [
      { name: 'manageAnxiety', label: 'newOnboardingGoals1' },
      { name: 'boostMentalAgility', label: 'newOnboardingGoals2' },
      { name: 'takeItEasy', label: 'newOnboardingGoals3' },
      { name: 'assessMyIqAbilities', label: 'newOnboardingGoals4' },
      { name: 'other', label: 'newOnboardingGoals5' },
    ],
  },
});
