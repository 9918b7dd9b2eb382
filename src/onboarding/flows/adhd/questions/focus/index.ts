import { ask } from '../../../../questions/ask';

export const focus = ask({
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
      { name: 'none', label: 'adhdOnbExperienceEnumNone', standsAlone: true },
    ],
  },
});
