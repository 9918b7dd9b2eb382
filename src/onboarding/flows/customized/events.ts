import { SurveyEvents } from '../../engine/events';
import type { Step } from '../../engine/steps';

/** Also logs when the user goes back, and a skipped page like one with a tapped button. */
export class BothWaysEvents extends SurveyEvents {
  override wentBack(from: Step, step: Step, order: number): void {
    this.log('click_back_button', from.name, {});
    this.viewed(step, order);
  }

  override skipped(step: Step, order: number): void {
    super.skipped(step, order);
    this.log('click_onboarding_button', step.name, {});
  }
}
