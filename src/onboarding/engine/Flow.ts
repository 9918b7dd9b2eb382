import { computed, type Signal, signal } from '@preact/signals';
import type { Scope } from '../../base/scope';
import { change } from '../../data/store';
import { defaultProfile, profile } from '../../profile/profile';
import { begunOnboarding } from '../begun';
import { onboardingCompleted } from '../completion';
import { takeReadAhead } from '../readAhead';
import { OnboardingEvents } from './events';
import type { Option, Plan, Step } from './steps';

const settlingTime = 400;

/**
 * The way of a new user through an onboarding: its steps, the answers and the end.
 * Whoever calls says which step it was meant for, so that a second tap never reaches the next one.
 */
export class Flow {
  private readonly index = signal(0);
  /** The names of what was chosen, by the name of the step. */
  private readonly answers = new Map<string, Signal<readonly string[]>>();
  private isWorking = false;
  private stopSettling = () => {};
  private stopTime = () => {};
  readonly events: OnboardingEvents;

  /** Those of the plan that are shown. */
  readonly steps: readonly Step[];
  readonly step = computed(() => this.asAnswered(this.steps[this.index.value]!));
  /** A step has only just come: what is under the finger now was tapped before it was seen. */
  readonly isSettling = signal(false);
  /** The time of the step doesn’t run any more. */
  readonly isHeld = signal(false);
  readonly isComplete = signal(false);
  /** Where the way back leads, or -1. */
  private readonly previous = computed(() =>
    this.step.value.part === 'ending'
      ? -1
      : this.steps.findLastIndex((step, i) => i < this.index.value && step.button && this.isIncluded(step)),
  );
  readonly canGoBack = computed(() => this.previous.value >= 0);

  constructor(
    readonly plan: Plan,
    private readonly scope: Scope,
  ) {
    this.steps = shownSteps(plan);
    this.events = new (plan.Events ?? OnboardingEvents)(plan);
    const begun = begunOnboarding.peek();
    const isResumed = begun?.type === plan.type;
    if (isResumed) {
      for (const [name, chosen] of Object.entries(begun.answers)) this.answers.set(name, signal(chosen));
    } else {
      this.events.started();
    }
    this.goTo(isResumed ? this.steps.findIndex(({ name }) => name === begun.step) : 0);
    for (let ahead = takeReadAhead(); ahead > 0; ahead--) void this.next(this.step.peek());
    // Nothing else was there before it.
    this.isSettling.value = false;
  }

  /** What is chosen on a step, in the order chosen. Reads like a signal. */
  chosen({ name, question }: Step): readonly Option[] {
    if (!question) return [];
    const names = this.answerOf(name, question.preset).value;
    return names.flatMap(chosen => question.options.filter(option => option.name === chosen));
  }

  /** What is chosen on the step of this name, if there is one. Reads like a signal. */
  answerTo(name: string): readonly Option[] {
    const step = this.steps.find(step => step.name === name);
    return step ? this.chosen(this.asAnswered(step)) : [];
  }

  /** What comes next, by the answers so far. */
  stepAhead(): Step | undefined {
    return this.steps.find((step, i) => i > this.index.peek() && this.isIncluded(step));
  }

  /** A tap on an option. */
  choose(step: Step, option: Option): void {
    if (!this.takes(step)) return;
    const { choice, goesOnByItself } = step.question!;
    const chosen = this.chosen(step);
    const isChosen = choice === 'wheel' || !chosen.includes(option);
    const others =
      choice === 'several'
        ? chosen.filter(other => other !== option && !(isChosen && (option.standsAlone || other.standsAlone)))
        : [];
    this.answerOf(step.name).value = [...others, ...(isChosen ? [option] : [])].map(({ name }) => name);
    this.events.toggled(step, option, isChosen);
    this.remember();
    if (goesOnByItself?.()) void this.next(step);
  }

  /** The button of a step: takes the answer, if there is one, and goes on. */
  async next(step: Step): Promise<void> {
    if (!this.takes(step)) return;
    const chosen = this.chosen(step);
    keepInProfile(step, chosen);
    this.events.wentOn(step, chosen);
    if (step.beforeNext) {
      this.isWorking = true;
      await step.beforeNext(this);
      this.isWorking = false;
    }
    this.goTo(this.index.peek() + 1);
  }

  /** To the last step with a button before this one. The answers stay. */
  back(): void {
    const left = this.step.peek();
    if (!this.canGoBack.peek() || !this.takes(left)) return;
    this.show(this.previous.peek());
    const step = this.step.peek();
    this.events.wentBack(left, step, this.placeOf(step));
  }

  skip(step: Step): void {
    if (!this.takes(step)) return;
    this.events.skipped(step, this.placeOf(step));
    this.goTo(this.index.peek() + 1, ({ endsSkip }) => endsSkip);
  }

  /** Lets the time of the step begin, again where what it shows has only now come. Until then it may last longer. */
  beginTime(longer = 0): void {
    const { time } = this.step.peek();
    this.stopTime();
    this.stopTime =
      time === undefined ? () => {} : this.scope.after(time + longer, () => this.goTo(this.index.peek() + 1));
  }

  /** Keeps a step with a time until somebody goes on. */
  hold(): void {
    this.stopTime();
    this.isHeld.value = true;
  }

  /** The end, once. */
  complete(): void {
    if (this.isComplete.peek()) return;
    this.stopTime();
    this.isComplete.value = true;
    this.events.completed();
    void change(entries => {
      entries.set(onboardingCompleted, true);
      entries.set(begunOnboarding, undefined);
    });
  }

  private takes({ name }: Step): boolean {
    return name === this.step.peek().name && !this.isWorking && !this.isComplete.peek();
  }

  /** To this step, or the next one that is included; without any the onboarding is complete. */
  private goTo(from: number, isWanted: (step: Step) => boolean | undefined = () => true): void {
    const index = this.steps.findIndex((step, i) => i >= from && isWanted(step) && this.isIncluded(step));
    if (index < 0) {
      this.complete();
      return;
    }
    this.show(index);
    const step = this.step.peek();
    this.events.viewed(step, this.placeOf(step));
  }

  /** Steps of one name stand in for each other, and have one place. */
  private placeOf({ name }: Step): number {
    return [...new Set(this.steps.map(step => step.name))].indexOf(name);
  }

  private show(index: number): void {
    this.isSettling.value = index !== this.index.peek();
    this.index.value = index;
    this.stopSettling();
    this.stopSettling = this.scope.after(settlingTime, () => {
      this.isSettling.value = false;
    });
    this.isHeld.value = false;
    const { decides } = this.step.peek();
    if (decides) this.answerOf(decides).value = [];
    this.beginTime();
    this.remember();
  }

  private remember(): void {
    const answers = Object.fromEntries([...this.answers].map(([name, chosen]) => [name, chosen.peek()]));
    begunOnboarding.set({ type: this.plan.type, step: this.step.peek().name, answers });
  }

  private isIncluded(step: Step): boolean {
    return step.isIncluded?.(this) ?? true;
  }

  private asAnswered(step: Step): Step {
    return step.varies ? { ...step, ...step.varies(this) } : step;
  }

  private answerOf(name: string, preset?: string): Signal<readonly string[]> {
    let answer = this.answers.get(name);
    if (!answer) {
      answer = signal(preset === undefined ? [] : [preset]);
      this.answers.set(name, answer);
    }
    return answer;
  }
}

function keepInProfile({ question }: Step, [answer]: readonly Option[]): void {
  const field = question?.profileField;
  if (!field) return;
  void change(entries => {
    // In a store that opens late there may be somebody who has long told what is only assumed or left open here.
    if (answer?.name === question.preset && entries.get(onboardingCompleted)) return;
    profile.put(entries, { [field]: answer?.name ?? defaultProfile[field] });
  });
}

/** What the plan wants shown, each step once. A list that names none of them is no reason to show nothing. */
function shownSteps({ steps, shown }: Plan): readonly Step[] {
  const names = new Set(shown?.());
  const wanted = [...names].flatMap(name => steps.filter(step => step.name === name));
  return wanted.length > 0 ? wanted : steps;
}
