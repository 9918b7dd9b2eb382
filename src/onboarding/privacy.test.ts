import { beforeEach, expect, it, vi } from 'vitest';
import { Scope } from '../base/scope';
import { logAnalyticsEvent } from '../gateway/events';
import { begunOnboarding } from './begun';
import { Flow } from './engine/Flow';
import type { Option, Plan } from './engine/steps';
import { onboardings } from './onboardings';

const plans = vi.hoisted((): Plan[] => []);
vi.mock('../gateway/events', () => ({ logAnalyticsEvent: vi.fn() }));
vi.mock('./engine/OnboardingPage', () => ({ onboardingPage: (plan: Plan) => plans.push(plan) }));

beforeEach(() => {
  vi.useFakeTimers();
});

/** All that is told of a run from the first step to the last, in which somebody answers like this. */
async function told(plan: Plan, answer: (options: readonly Option[]) => Option) {
  vi.mocked(logAnalyticsEvent).mockClear();
  begunOnboarding.set(undefined);
  const scope = new Scope();
  const flow = new Flow(plan, scope);
  const way: string[] = [];
  while (!flow.isComplete.peek()) {
    const step = flow.step.peek();
    way.push(step.name);
    const { question } = step;
    const isPrivate = plan.isPrivate || question?.isPrivate;
    if (question) flow.choose(step, isPrivate ? answer(question.options) : question.options[0]!);
    await flow.next(step);
  }
  scope.close();
  return { way, events: [...vi.mocked(logAnalyticsEvent).mock.calls] };
}

it('tells the same of every onboarding, whatever is answered about health, age and what else is private', async () => {
  await Promise.all(Object.values(onboardings).map(({ load }) => load()));
  expect(plans.map(({ type }) => type).sort()).toEqual(Object.keys(onboardings).sort());
  for (const plan of plans) {
    const first = await told(plan, options => options[0]!);
    const last = await told(plan, options => options.at(-1)!);
    expect(first.way.length, plan.type).toBeGreaterThan(3);
    expect(first.events.at(-1), plan.type).toContain('onboarding_complete');
    expect(last.events, plan.type).toEqual(first.events);
  }
});
