import { expect, it } from 'vitest';
import { chooseFirstRoute, type FirstRouteFacts } from './firstRoute';
import { onboardings } from './onboardings';

const { load } = onboardings.survey2;
const newUser: FirstRouteFacts = {
  isCompleted: false,
  query: '',
  configuredType: 'survey2',
  followsAds: false,
  onboardings: {
    ...onboardings,
    short: { route: '/welcome', load },
    connectBalls: { route: '/gameOnboarding', load },
    adhd: undefined,
  },
  isDevelopment: false,
};

it.each<[string, Partial<FirstRouteFacts>, string, string?]>([
  [
    'a known user is at home, whatever the link',
    { isCompleted: true, query: '?flow=connectBalls' },
    '/tabbar',
  ],
  ['a new user', {}, '/survey2', 'survey2'],
  ['the configured onboarding', { configuredType: 'short' }, '/welcome', 'short'],
  [
    'a link before the configuration',
    { query: '?flow=ConnectBalls', configuredType: 'short' },
    '/gameOnboarding',
    'connectBalls',
  ],
  [
    'an onboarding that has begun',
    { begunType: 'short', query: '?flow=connectBalls', configuredType: 'survey2' },
    '/welcome',
    'short',
  ],
  [
    'an ad that names an onboarding',
    { query: '?flow=connectBalls&adj_creative=12_short_blue', followsAds: true },
    '/welcome',
    'short',
  ],
  [
    'an ad that counts for nothing',
    { query: '?flow=connectBalls&adj_creative=12_short_blue' },
    '/gameOnboarding',
    'connectBalls',
  ],
  ['an unknown link', { query: '?flow=constructor' }, '/survey2', 'survey2'],
  ['a type that no link calls so', { query: '?flow=short' }, '/survey2', 'survey2'],
  ['a type in development', { query: '?flow=short', isDevelopment: true }, '/welcome', 'short'],
  ['one that is not built', { query: '?flow=adhd' }, '/survey2', 'survey2'],
])('begins right for %s', (_, facts, first, onboardingType) => {
  const firstArgs = onboardingType ? { onboardingType } : {};
  expect(chooseFirstRoute({ ...newUser, ...facts })).toEqual({ first, firstArgs });
});
