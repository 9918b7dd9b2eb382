import { beforeEach, expect, it, vi } from 'vitest';
import { logAnalyticsEvent } from '../../gateway/events';
import { logGameStarted, logGoOn, logLevelCompleteView, logSessionEvent, logSkipLevel } from './events';
import { readLaunch } from './launch';
import { connectTestHome, playTestLevel } from './testSession';

vi.mock('../../gateway/events', () => ({ logAnalyticsEvent: vi.fn() }));
beforeEach(() => connectTestHome());

const lastParams = () => Object.entries(vi.mocked(logAnalyticsEvent).mock.lastCall![1]!);
const names = () => lastParams().map(([name]) => name);

it('events tell an attempt in their own order, and leave out what the game does not have', async () => {
  const { session } = await playTestLevel({ game: 'sudoku', createRound: () => 1, Board: () => null }, 1);
  connectTestHome({ pathParams: () => ({ bundleName: 'logicSkills' }) });
  session.scoring.add(7);
  session.countCorrect();

  logLevelCompleteView(session);
  expect(Object.fromEntries(lastParams())).toMatchObject({ level: '1', totalScore: '7', accuracy: '%100' });
  expect(names().join(' ')).toBe(
    'game source category level levelScore totalScore accuracy comparisonScore levelId difficulty',
  );
  Object.assign(session, { launch: readLaunch({ source: 'roadmap' }) });
  logSessionEvent(session, { name: 'game_failed' });
  expect(names().slice(0, 6).join(' ')).toBe('game category level levelId source difficulty');
  expect(names().at(-1)).toBe('bundleName');
});

it.each([
  ['games', {}],
  ['dailyGame', { isGameOfTheDay: true }],
  ['nextLevel', { isGameOfTheDay: true, isNextLevel: true }],
  ['progress', { source: 'progress', isNextLevel: true }],
  ['todayFirstRecommended', { source: 'todayWellDone' }],
  ['restart', { source: 'roadmap', restarted: true }],
  ['onboarding', { source: 'onboarding', restarted: true }],
])('a level comes from "%s"', async (source, launch) => {
  const { session } = await playTestLevel({ game: 'smoothie', createRound: () => 1, Board: () => null }, 1);
  Object.assign(session, { launch: readLaunch(launch) });
  logLevelCompleteView(session);
  expect(lastParams()).toContainEqual(['source', source]);
});

it('going on tells what has led to the level, and trying again counts as one more', async () => {
  const { session } = await playTestLevel({ game: 'smoothie', createRound: () => 1, Board: () => null }, 1);
  const toldOf = (launch: Record<string, unknown>) => {
    Object.assign(session, { launch: readLaunch(launch) });
    logGoOn(session, undefined, 3);
    return `${vi.mocked(logAnalyticsEvent).mock.lastCall![0]} ${Object.fromEntries(lastParams()).source}`;
  };
  expect(toldOf({ source: 'today' })).toBe('click_continue today');
  expect(toldOf({ source: 'today', restarted: true })).toBe('click_continue nextLevel');
  expect(toldOf({ source: 'progress' })).toBe('click_next_level games');
  expect(toldOf({ source: 'progress', restarted: true })).toBe('click_next_level nextLevel');
});

it('in an onboarding the level belongs to the onboarding, and its moves to the games', async () => {
  const { session } = await playTestLevel({ game: 'smoothie', createRound: () => 1, Board: () => null }, 1);
  Object.assign(session, { launch: readLaunch({ source: 'onboarding' }) });
  logLevelCompleteView(session);
  expect(lastParams()).toContainEqual(['source', 'onboarding']);
  logSessionEvent(session, { name: 'game_move', isCorrect: false, roundData: [1] });
  expect(lastParams()).toEqual(
    expect.arrayContaining([
      ['source', 'games'],
      ['roundData', '[1]'],
    ]),
  );
});

it('a skipped level leads to the next one only for those who play freely', async () => {
  const { session } = await playTestLevel({ game: 'smoothie', createRound: () => 1, Board: () => null }, 1);
  const toldFrom = (source: string) => {
    vi.mocked(logAnalyticsEvent).mockClear();
    Object.assign(session, { launch: readLaunch({ source }) });
    logSkipLevel(session);
    return vi.mocked(logAnalyticsEvent).mock.calls.map(([name]) => name);
  };
  expect(toldFrom('games')).toEqual(['click_next_level', 'click_skip_level']);
  expect(toldFrom('roadmap')).toEqual(['click_skip_game']);
});

it('a game that the day waits for is told as such, wherever it was opened', async () => {
  const { session } = await playTestLevel({ game: 'smoothie', createRound: () => 1, Board: () => null }, 1);
  Object.assign(session, { launch: readLaunch({ source: 'roadmap' }) });
  const lastName = () => vi.mocked(logAnalyticsEvent).mock.lastCall![0];
  logGameStarted(session);
  expect(lastName()).toBe('game_started');
  connectTestHome({ isPendingToday: game => game === 'smoothie' });
  logGameStarted(session);
  expect(lastName()).toBe('daily_game_started');
});
