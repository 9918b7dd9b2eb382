import { computed, type Signal, signal } from '@preact/signals';
import type { Scope } from '../../base/scope';
import { change } from '../../data/store';
import { profile } from '../../profile/profile';
import { onboardingCompleted } from '../completion';
import { OnboardingEvents } from './events';
import type { Option, Plan, Step } from './steps';

const settlingTime = 400;

/**
 * The way of a new user through an onboarding: its steps, the answers and the end.
 * Whoever calls says which step it was meant for, so that a second tap never reaches the next one.
 */
export class Flow {
  private readonly index = signal(0);
  private readonly answers = new Map<Step, Signal<readonly Option[]>>();
  private isWorking = false;
  private stopSettling = () => {};
  readonly events: OnboardingEvents;

  readonly step = computed(() => this.plan.steps[this.index.value]!);
  /** A step has only just come: what is under the finger now was tapped before it was seen. */
  readonly isSettling = signal(false);
  readonly isComplete = signal(false);

  constructor(
    readonly plan: Plan,
    private readonly scope: Scope,
  ) {
    this.events = new OnboardingEvents(plan);
    this.events.started();
    this.events.viewed(this.step.peek(), 0);
  }

  /** What is chosen on a step, in the order chosen. Reads like a signal. */
  chosen(step: Step): readonly Option[] {
    return this.answerTo(step).value;
  }

  /** A tap on an option. */
  choose(step: Step, option: Option): void {
    if (!this.takes(step)) return;
    const { choice, goesOnByItself } = step.question!;
    const answer = this.answerTo(step);
    const others = answer.peek().filter(other => other !== option);
    const isChosen = choice === 'wheel' || others.length === answer.peek().length;
    answer.value = [...(choice === 'several' ? others : []), ...(isChosen ? [option] : [])];
    this.events.toggled(step, option, isChosen);
    if (goesOnByItself?.()) void this.next(step);
  }

  /** The button of a step: takes the answer, if there is one, and goes on. */
  async next(step: Step): Promise<void> {
    if (!this.takes(step)) return;
    const chosen = this.answerTo(step).peek();
    keepInProfile(step, chosen);
    this.events.wentOn(step, chosen);
    if (step.beforeNext) {
      this.isWorking = true;
      await step.beforeNext(this);
      this.isWorking = false;
    }
    this.goTo(this.index.peek() + 1);
  }

  /** One step back. The answers stay. */
  back(): void {
    const step = this.step.peek();
    if (!this.takes(step) || step.part === 'ending' || this.index.peek() === 0) return;
    this.show(this.index.peek() - 1);
  }

  /** On to the next part. */
  skip(step: Step): void {
    if (!this.takes(step)) return;
    const { steps } = this.plan;
    const index = this.index.peek();
    this.events.skipped(step, index);
    const next = steps.findIndex(({ part }, i) => i > index && part !== step.part);
    this.goTo(next < 0 ? steps.length : next);
  }

  /** The end, once. */
  complete(): void {
    if (this.isComplete.peek()) return;
    this.isComplete.value = true;
    this.events.completed();
    onboardingCompleted.set(true);
  }

  private takes(step: Step): boolean {
    return step === this.step.peek() && !this.isWorking && !this.isComplete.peek();
  }

  /** To this step, or the first one after it that is included; without any the onboarding is complete. */
  private goTo(from: number): void {
    const { steps } = this.plan;
    const index = steps.findIndex((step, i) => i >= from && (step.isIncluded?.() ?? true));
    if (index < 0) {
      this.complete();
      return;
    }
    this.show(index);
    this.events.viewed(steps[index]!, index);
  }

  private show(index: number): void {
    this.index.value = index;
    this.isSettling.value = true;
    this.stopSettling();
    this.stopSettling = this.scope.after(settlingTime, () => {
      this.isSettling.value = false;
    });
  }

  private answerTo(step: Step): Signal<readonly Option[]> {
    let answer = this.answers.get(step);
    if (!answer) {
      answer = signal(step.question?.options.filter(({ name }) => name === step.question!.preset) ?? []);
      this.answers.set(step, answer);
    }
    return answer;
  }
}

function keepInProfile({ question }: Step, [answer]: readonly Option[]): void {
  const field = question?.profileField;
  if (!answer || !field) return;
  void change(entries => {
    // In a store that opens late there may be somebody who has long told what a wheel only assumes.
    if (answer.name === question.preset && entries.get(onboardingCompleted)) return;
    profile.put(entries, { [field]: answer.name });
  });
}
