import { defineQuestion } from '../defineQuestion';

export const dailyGoals = defineQuestion({
  name: 'dailyGoals',
  title: 'newOnboardingDailyGoalHeader',
  titleKey: 'onboardingDailyGoalQuestion',
  pose: 'point',
  question: {
    optionKey: 'onboardingDailyGoalOption',
    choice: 'one',
    pictures: () => import('./pictures'),
    options: [
      { name: 'fiveMin', label: 'newOnboardingDailyGoal5Minutes' },
      { name: 'tenMin', label: 'newOnboardingDailyGoal10Minutes' },
      { name: 'fifteenMin', label: 'newOnboardingDailyGoal15Minutes' },
    ],
  },
});
