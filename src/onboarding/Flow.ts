import { computed, type Signal, signal } from '@preact/signals';
import type { Scope } from '../base/scope';
import { profile } from '../profile/profile';
import { onboardingCompleted } from './completion';
import { OnboardingEvents } from './events';
import type { Option, Plan, Step } from './steps';

/** So long after a step has come, what is under the finger isn't taken as meant. */
const settlingTime = 400;

/** The way of a new user through an onboarding: its steps, the answers and the end. */
export class Flow {
  private readonly index = signal(0);
  private readonly answers = new Map<Step, Signal<readonly Option[]>>();
  readonly events: OnboardingEvents;

  readonly step = computed(() => this.plan.steps[this.index.value]!);
  /** A step is on its way out or has just come. Nothing is taken meanwhile, so two fast taps count as one. */
  readonly isTurning = signal(false);
  readonly isComplete = signal(false);

  constructor(
    readonly plan: Plan,
    private readonly scope: Scope,
  ) {
    this.events = new OnboardingEvents(plan.type);
    this.events.started();
    this.events.viewed(this.step.peek(), 0);
  }

  /** What is chosen on a step, in the order chosen. Reads like a signal. */
  chosen(step: Step): readonly Option[] {
    return this.answerTo(step).value;
  }

  /** A tap on an option. */
  choose(option: Option): void {
    if (this.isTurning.peek() || this.isComplete.peek()) return;
    const step = this.step.peek();
    const { choice, goesOnByItself } = step.question!;
    const answer = this.answerTo(step);
    const others = answer.peek().filter(other => other !== option);
    const isChosen = choice === 'wheel' || others.length === answer.peek().length;
    answer.value = [...(choice === 'several' ? others : []), ...(isChosen ? [option] : [])];
    this.events.toggled(step, option, isChosen);
    if (goesOnByItself?.()) void this.next();
  }

  /** The button of a step: takes the answer, if there is one, and goes on. */
  next(): Promise<void> {
    return this.turn(async () => {
      const step = this.step.peek();
      const chosen = this.answerTo(step).peek();
      const [first] = chosen;
      if (first && step.question?.profileField) profile.update({ [step.question.profileField]: first.name });
      this.events.wentOn(step, chosen);
      await step.beforeNext?.(this);
      this.goTo(this.index.peek() + 1);
    });
  }

  /** One step back. The answers stay. */
  back(): Promise<void> {
    return this.turn(async () => {
      if (this.index.peek() > 0 && this.step.peek().part !== 'ending') this.index.value--;
    });
  }

  /** On to the next part. */
  skip(): Promise<void> {
    return this.turn(async () => {
      const { steps } = this.plan;
      const index = this.index.peek();
      this.events.skipped(steps[index]!, index);
      const next = steps.findIndex((step, i) => i > index && step.part !== steps[index]!.part);
      this.goTo(next < 0 ? steps.length : next);
    });
  }

  /** The end, once. */
  complete(): void {
    if (this.isComplete.peek()) return;
    this.isComplete.value = true;
    this.events.completed();
    onboardingCompleted.set(true);
  }

  private async turn(move: () => Promise<void>): Promise<void> {
    if (this.isTurning.peek() || this.isComplete.peek()) return;
    this.isTurning.value = true;
    await move();
    this.scope.after(settlingTime, () => {
      this.isTurning.value = false;
    });
  }

  /** To this step, or the first one after it that is included; without any the onboarding is complete. */
  private goTo(from: number): void {
    const { steps } = this.plan;
    const index = steps.findIndex((step, i) => i >= from && (step.isIncluded?.() ?? true));
    if (index < 0) {
      this.complete();
      return;
    }
    this.index.value = index;
    this.events.viewed(steps[index]!, index);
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
