import type { Flow } from '../../engine/Flow';
import type { Option, Step } from '../../engine/steps';

/** The questions whose answers are shown again: what to practise, why, and what to find out. */
export interface Asked {
  focus?: Step;
  goal: Step;
  tests: Step;
}

/** How a question is asked here, whatever its step is called. */
const stepOf = (flow: Flow, asked: Step): Step | undefined =>
  flow.steps.find(({ question }) => question?.optionKey === asked.question!.optionKey);

export function answersTo(flow: Flow, asked: Step): readonly Option[] {
  const step = stepOf(flow, asked);
  return step ? flow.chosen(step) : [];
}

/** Whether the answer never leaves the device, in an event for instance. */
export const staysHere = (flow: Flow, asked: Step): boolean =>
  !import.meta.env.VITE_GATEWAY_ADDRESS ||
  flow.plan.isPrivate === true ||
  stepOf(flow, asked)?.question?.isPrivate === true;
