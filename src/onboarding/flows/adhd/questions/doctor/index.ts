import { ask } from '../../../../questions/ask';

export const doctor = ask({
  name: 'doctorRecommendation',
  title: 'adhdOnbDoctorRecommendationQuestion',
  titleKey: 'adhdDoctorQuestion',
  question: {
    optionKey: 'adhdDoctorOption',
    choice: 'one',
    pictures: () => import('./pictures'),
    options: [
      { name: 'yes', label: 'testResultFeedbackYes' },
      { name: 'no', label: 'testResultFeedbackNo' },
    ],
  },
});
