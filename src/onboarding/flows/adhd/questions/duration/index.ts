import { defineQuestion } from '../../../../questions/defineQuestion';

export const duration = defineQuestion({
  name: 'symptoms',
  title: 'adhdOnbSymptomsQuestion',
  titleKey: 'adhdSymptomsQuestion',
  question: {
    optionKey: 'adhdSymptomsOption',
    choice: 'one',
    pictures: () => import('./pictures'),
    options: [
      { name: 'fewMonths', label: 'adhdOnbSymptomsFewMonths' },
      { name: 'fewYears', label: 'adhdOnbSymptomsFewYears' },
      { name: 'wholeLife', label: 'adhdOnbSymptomsWholeLife' },
      { name: 'notSure', label: 'adhdOnbSymptomsNotSure' },
    ],
  },
});
