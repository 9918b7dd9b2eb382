import { playableGames } from '../../games/playable';
import type { Plan } from '../steps';
import { Loading } from '../views/Loading';
import { FewMinutes, Greeting, ManyGames } from '../views/pictures';
import { hasFirstRound, InvitedGames, playFirstRound } from './firstRound';
import { questions } from './questions';

/** Three pages to say hello, seven questions and, where the configuration asks for it, a first round of games. */
export const survey2: Plan = {
  type: 'survey2',
  steps: [
    {
      name: 'welcome1',
      part: 'welcome',
      title: 'welcomeScreenPrompt',
      titleKey: 'onboardingWelcome1Title',
      Scene: Greeting,
      button: 'onboardingButtonNext',
    },
    {
      name: 'welcome2',
      part: 'welcome',
      title: 'welcomeScreen2Prompt',
      titleValues: { count: playableGames.length },
      titleKey: 'onboardingWelcome2Title',
      Scene: ManyGames,
      button: 'onboardingButtonNext',
    },
    {
      name: 'welcome3',
      part: 'welcome',
      title: 'welcomeScreen3Prompt',
      titleKey: 'onboardingWelcome3Title',
      Scene: FewMinutes,
      button: 'welcomeScreenGetStarted',
    },
    ...questions,
    {
      name: 'games',
      part: 'ending',
      title: 'onboardingShowYourSkillsTitle',
      titleKey: 'onboardingGamesTitle',
      pose: 'cheer',
      Content: InvitedGames,
      button: 'onboardingButtonNext',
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
      isIncluded: hasFirstRound,
    },
  ],
};
