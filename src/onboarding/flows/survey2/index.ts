import { onboardingPage } from '../../engine/OnboardingPage';
import type { Plan } from '../../engine/steps';
import { age } from '../../questions/age';
import { dailyGoals } from '../../questions/dailyGoals';
import { explore } from '../../questions/explore';
import { gender } from '../../questions/gender';
import { goals } from '../../questions/goals';
import { growthAreas } from '../../questions/growthAreas';
import { hearFrom } from '../../questions/hearFrom';
import { StepOnSheet } from '../../views/StepOnSheet';
import { ManyGames, welcome } from '../../views/welcome';
import { hasFirstRound, InvitedGames, playFirstRound } from './firstRound';
import { Loading } from './Loading';

/** Three pages to say hello, seven questions and, where the configuration asks for it, a first round of games. */
const plan: Plan = {
  type: 'survey2',
  steps: [
    ...welcome,
    { ...goals, endsSkip: true, hidesBack: true },
    explore,
    growthAreas,
    gender,
    age,
    dailyGoals,
    hearFrom,
    {
      name: 'games',
      part: 'ending',
      title: 'onboardingShowYourSkillsTitle',
      titleKey: 'onboardingGamesTitle',
      pose: 'cheer',
      Content: InvitedGames,
      button: 'onboardingButtonNext',
      endsSkip: true,
      isIncluded: hasFirstRound,
      beforeNext: playFirstRound,
    },
    {
      name: 'loading',
      part: 'ending',
      title: 'customizedOnbLoading',
      titleKey: 'onboardingLoadingText0',
      Scene: ManyGames,
      Content: Loading,
      time: 7001,
      isIncluded: hasFirstRound,
    },
  ],
};

export default onboardingPage(plan, StepOnSheet);
