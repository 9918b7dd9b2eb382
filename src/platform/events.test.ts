import 'fake-indexeddb/auto';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { UploadedEvent } from './eventQueue';

/** Each call is a tab of its own on the same database. */
async function openTab() {
  vi.resetModules();
  const store = await import('../data/store');
  await store.openStore();
  const { logAnalyticsEvent } = await import('./events');
  const { eventGateway } = await import('./eventQueue');
  const waiting = store.stored('platformBox', 'lumora_waiting_events', [] as string[], () => undefined);
  return { logAnalyticsEvent, eventGateway, waiting };
}

const names = (events: UploadedEvent[] | undefined) => events?.map(event => event.event_name);

describe('usage events', () => {
  beforeEach(() => {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  });
  afterEach(async () => {
    vi.useRealTimers();
    indexedDB.deleteDatabase('vexaro');
  });

  it('describes an event in the form of the upload', async () => {
    const { logAnalyticsEvent, eventGateway } = await openTab();
    const send = vi.fn(async (_: UploadedEvent[]) => true);
    eventGateway.send = send;
    vi.setSystemTime(1_700_000_000_000);
    logAnalyticsEvent('click_game', { game: 'sudoku', level: 3, share: 0.5, isNew: true, goal: undefined });
    await vi.advanceTimersByTimeAsync(5000);
    const event = send.mock.calls[0]![0][0]!;
    expect(event).toMatchObject({
      page: 'games',
      type: 'event',
      result: 'success',
      event_name: 'click_game',
      event_time: 1_700_000_000_000,
    });
    expect(event).not.toHaveProperty('duration');
    expect(event.properties.slice(0, 5)).toEqual([
      { key: 'game', value: { string_value: 'sudoku' } },
      { key: 'level', value: { int_value: 3 } },
      { key: 'share', value: { float_value: 0.5 } },
      { key: 'isNew', value: { string_value: 'true' } },
      { key: 'goal', value: {} },
    ]);
    expect(event.properties.slice(5).map(({ key }) => key)).toEqual([
      'experiments',
      'experiment_variant',
      'build_number',
      'lumora_version',
    ]);
  });

  it('never notes answers of self-tests', async () => {
    const { logAnalyticsEvent, eventGateway } = await openTab();
    const send = vi.fn(async (_: UploadedEvent[]) => true);
    eventGateway.send = send;
    logAnalyticsEvent('test_quesiton_answered', { test: 'anxiety', answer: 4 });
    logAnalyticsEvent('survey_answered', { onboarding_type: 'adhd', survey: 'focus', surveyOption: 'often' });
    await vi.advanceTimersByTimeAsync(5000);
    const keys = send.mock.calls[0]![0].flatMap(event => event.properties.map(({ key }) => key));
    expect(keys).toContain('survey');
    expect(keys).not.toContain('answer');
    expect(keys).not.toContain('surveyOption');
  });

  it('sends one batch for five seconds, and at once when the app is left', async () => {
    const { logAnalyticsEvent, eventGateway } = await openTab();
    const send = vi.fn(async (_: UploadedEvent[]) => true);
    eventGateway.send = send;
    for (let i = 0; i < 10; i++) logAnalyticsEvent('game_move', { i });
    await vi.advanceTimersByTimeAsync(4999);
    expect(send).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(1);
    expect(send).toHaveBeenCalledTimes(1);
    expect(send.mock.calls[0]![0]).toHaveLength(10);
    logAnalyticsEvent('click_pause');
    logAnalyticsEvent('app_background');
    await vi.advanceTimersByTimeAsync(0);
    expect(names(send.mock.calls[1]![0])).toEqual(['click_pause', 'app_background']);
  });

  it('keeps a failed batch and bad entries harm nothing', async () => {
    const { logAnalyticsEvent, eventGateway, waiting } = await openTab();
    waiting.set(['{broken', '"text"']);
    const send = vi.fn(async (_: UploadedEvent[]) => true);
    eventGateway.send = send;
    send.mockRejectedValueOnce(new Error('offline'));
    logAnalyticsEvent('click_game');
    await vi.advanceTimersByTimeAsync(5000);
    expect(waiting.value).toHaveLength(3);
    logAnalyticsEvent('click_pause');
    await vi.advanceTimersByTimeAsync(5000);
    expect(send.mock.calls.slice(1).map(([events]) => names(events))).toEqual([
      ['click_pause'],
      ['click_game'],
    ]);
    expect(waiting.value).toEqual([]);
  });

  it('keeps the newest 500 on the device, from all tabs, while there is no gateway', async () => {
    const one = await openTab();
    const two = await openTab();
    for (let i = 0; i < 400; i++) one.logAnalyticsEvent('game_move', { tab: 1, i });
    for (let i = 0; i < 99; i++) two.logAnalyticsEvent('game_move', { tab: 2, i });
    await vi.advanceTimersByTimeAsync(5000);
    vi.useRealTimers();
    await vi.waitFor(async () => {
      const three = await openTab();
      expect(three.waiting.value).toHaveLength(499);
    });
  });
});
