import { defineQuestion } from '../../../../questions/defineQuestion';

export const help = defineQuestion({
  name: 'adhdHelp',
  title: 'adhdOnbHelpQuestion',
  titleKey: 'adhdHelpQuestion',
  pose: 'wave',
  question: {
    optionKey: 'adhdHelpOption',
    choice: 'several',
    pictures: () => import('./pictures'),
    options: [
      { name: 'focus', label: 'adhdOnbAdhdHelpEnumFocus' },
      { name: 'procrastination', label: 'adhdOnbAdhdHelpEnumProcrastination' },
      { name: 'mindScattering', label: 'adhdOnbAdhdHelpEnumMindScattering' },
      { name: 'routine', label: 'adhdOnbAdhdHelpEnumRoutine' },
      { name: 'selfCriticism', label: 'adhdOnbAdhdHelpEnumSelfCriticism' },
      { name: 'energySwing', label: 'adhdOnbAdhdHelpEnumEnergySwing' },
      { name: 'other', label: 'newOnboardingGoals5' },
    ],
  },
});
