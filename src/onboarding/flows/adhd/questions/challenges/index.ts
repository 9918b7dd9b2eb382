import { defineQuestion } from '../../../../questions/defineQuestion';

export const challenges = defineQuestion({
  name: 'challenges',
  title: 'adhdOnbChallengesQuestion',
  titleKey: 'adhdChallengesQuestion',
  pose: 'lookUp',
  question: {
    optionKey: 'adhdChallengeOption',
    choice: 'several',
    pictures: () => import('./pictures'),
    options: [
      { name: 'onTime', label: 'adhdOnbChallengesOnTime' },
      { name: 'runningErrands', label: 'adhdOnbChallengesRunningErrands' },
      { name: 'workTasks', label: 'adhdOnbChallengesWorkTasks' },
      { name: 'sittingMeeting', label: 'adhdOnbChallengesSittingMeeting' },
      { name: 'readingTexts', label: 'adhdOnbChallengesReadingTexts' },
      { name: 'respondingMessages', label: 'adhdOnbChallengesRespondingMessages' },
      { name: 'leaveBed', label: 'adhdOnbChallengesLeaveBed' },
      { name: 'other', label: 'newOnboardingGoals5' },
    ],
  },
});
