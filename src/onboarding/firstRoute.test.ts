import { expect, it } from 'vitest';
import { onboardingParams } from '../config/onboarding';
import { chooseFirstRoute, type FirstRouteFacts } from './firstRoute';

const newUser: FirstRouteFacts = {
  isCompleted: false,
  query: '',
  configuredType: 'survey2',
  gameSteps: onboardingParams.peek().steps.games,
  isBuilt: () => true,
};
const withoutAnimation = { ...newUser.gameSteps, colorBlock: ['welcome', 'age'] as const };

it.each<[string, Partial<FirstRouteFacts>, string, string?]>([
  ['a known user is at home, whatever the link', { isCompleted: true, query: '?flow=adhd' }, '/tabbar'],
  ['a new user', {}, '/survey2', 'survey2'],
  ['the configured onboarding', { configuredType: 'short' }, '/welcome', 'short'],
  [
    'a link before the configuration',
    { query: '?flow=ConnectBalls' },
    '/gameOnboardingWelcome',
    'connectBalls',
  ],
  ['an unknown link', { query: '?flow=constructor' }, '/survey2', 'survey2'],
  [
    'a game without its animation',
    { configuredType: 'colorBlock', gameSteps: withoutAnimation },
    '/gameOnboarding',
    'colorBlock',
  ],
  [
    'one that is not built',
    { query: '?flow=adhd', isBuilt: route => route === '/survey2' },
    '/survey2',
    'survey2',
  ],
])('begins right for %s', (_, facts, first, onboardingType) => {
  const firstArgs = onboardingType ? { onboardingType } : {};
  expect(chooseFirstRoute({ ...newUser, ...facts })).toEqual({ first, firstArgs });
});
