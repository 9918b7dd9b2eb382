import { OnboardingEvents } from '../../engine/events';
import type { Step } from '../../engine/steps';

/** Steps are told by their place in the whole plan, however the configuration orders them. */
export class WholePlanEvents extends OnboardingEvents {
  private isLoading = false;

  override viewed(step: Step): void {
    this.endLoading();
    this.isLoading = step.name === 'loading';
    super.viewed(step, this.placeOf(step.name));
  }

  override skipped(step: Step): void {
    super.skipped(step, this.placeOf(step.name));
  }

  override completed(): void {
    this.endLoading();
    super.completed();
  }

  /** Told beside the step that follows, whether somebody waited or went on. */
  private endLoading(): void {
    if (this.isLoading)
      this.logTimed('view_onboarding', 'loaded', { order: String(this.placeOf('loading')) });
    this.isLoading = false;
  }

  private placeOf(name: string): number {
    return this.plan.steps.findIndex(step => step.name === name);
  }
}
