import { capitalise } from '../../../../../base/capitalise';
import { type TextKey, t } from '../../../../../data/texts';
import type { Flow } from '../../../../engine/Flow';
import type { Option } from '../../../../engine/steps';
import { ask } from '../../../../questions/ask';

export const habits = ask({
  name: 'quitHabits',
  title: 'adhdOnbQuitHabitsQuestion',
  titleKey: 'adhdHabitsQuestion',
  pose: 'wink',
  question: {
    optionKey: 'adhdHabitOption',
    choice: 'several',
    pictures: () => import('./pictures'),
    options: [
      { name: 'poorDiet', label: 'adhdOnbQuitHabitsPoorDiet' },
      { name: 'socialMedia', label: 'adhdOnbQuitHabitsSocialMedia' },
      { name: 'alcoholConsumption', label: 'adhdOnbQuitHabitsAlcoholConsumption' },
      { name: 'selfDoubt', label: 'adhdOnbQuitHabitsSelfDoubt' },
      { name: 'smoking', label: 'adhdOnbQuitHabitsSmoking' },
      { name: 'lackOfSleep', label: 'adhdOnbQuitHabitsLackOfSleep' },
      { name: 'runningLate', label: 'adhdOnbQuitHabitsRunningLate' },
      { name: 'nailBiting', label: 'adhdOnbQuitHabitsNailBiting' },
      { name: 'other', label: 'newOnboardingGoals5' },
    ],
  },
});

/** The habit to say a word about: the one that was chosen, and for none or several that of all others. */
export function habitToTell(flow: Flow): Option {
  const chosen = flow.answerTo(habits.name);
  return chosen.length === 1 ? chosen[0]! : habits.question!.options.at(-1)!;
}

/** A word about a habit: its title, its text, and what the mascot adds. */
export const habitText = ({ name }: Option, part: 'ReviewTitle' | 'ReviewText' | 'ModalText'): string =>
  t(`adhdOnbQuitHabits${capitalise(name)}${part}` as TextKey);
