import { ask } from '../../../../questions/ask';

export const duration = ask({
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
