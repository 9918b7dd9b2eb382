import { defineQuestion } from '../../../../questions/defineQuestion';

export const doctor = defineQuestion({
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
