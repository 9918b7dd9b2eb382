import { OnboardingEvents } from '../../engine/events';
import type { Step } from '../../engine/steps';

/** Names the first page after its game, such as `colorBlockLottie`. */
export class GameEvents extends OnboardingEvents {
  override viewed(step: Step, order: number): void {
    const name = step.name === 'welcomeLottie' ? `${this.plan.type}Lottie` : step.name;
    super.viewed({ ...step, name }, order);
  }
}
