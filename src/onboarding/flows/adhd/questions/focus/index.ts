import { defineQuestion } from '../../../../questions/defineQuestion';

export const focus = defineQuestion({
  name: 'focusBest',
  title: 'adhdOnbFocusBestQuestion',
  titleKey: 'adhdFocusQuestion',
  pose: 'think',
  question: {
    optionKey: 'adhdFocusOption',
    choice: 'several',
    pictures: () => import('./pictures'),
    options: [
      { name: 'underPressure', label: 'adhdOnbFocusBestUnderPressure' },
      { name: 'quietEnvironments', label: 'adhdOnbFocusBestQuietEnvironments' },
      { name: 'physicalActivity', label: 'adhdOnbFocusBestPhysicalActivity' },
      { name: 'backgroundNoise', label: 'adhdOnbFocusBestBackgroundNoise' },
      { name: 'interested', label: 'adhdOnbFocusBestInterested' },
      { name: 'none', label: 'adhdOnbExperienceEnumNone', isExclusive: true },
    ],
  },
});
