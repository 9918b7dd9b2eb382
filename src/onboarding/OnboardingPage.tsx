import { useComputed, useSignal, useSignalEffect } from '@preact/signals';
import { useEffect, useLayoutEffect, useMemo } from 'preact/hooks';
import { t } from '../data/texts';
import { type OpenPage, replaceAll } from '../navigation/navigator';
import { morph } from '../ui/morph';
import { StepPage } from '../ui/StepPage';
import { isTabletLayout } from '../ui/tablet';
import { onboardingCompleted } from './completion';
import { Flow } from './Flow';
import css from './OnboardingPage.module.css';
import type { Plan, Step } from './steps';
import { Asking } from './views/Asking';
import { Options } from './views/Options';
import { Prompt } from './views/Prompt';
import { GamesReady, MascotOnHill } from './views/pictures';
import { StepHeader } from './views/StepHeader';

const readyTime = 2000;

/** Stands for a moment between the last question and home. */
const ready: Step = {
  name: 'ready',
  part: 'ending',
  title: 'onboardingFinishGamesPrompt',
  titleKey: 'onboardingGamesReadyTitle',
  Scene: GamesReady,
};

/** The page of every onboarding: shows the steps of a plan one after the other. */
export function OnboardingPage({ page, plan }: { page: OpenPage; plan: Plan }) {
  const flow = useMemo(() => new Flow(plan, page.scope), []);
  const step = useShownStep(flow);
  useLayoutEffect(() => {
    page.onBack = () => {
      flow.back();
      return true;
    };
  }, []);
  useSignalEffect(() => {
    if (!onboardingCompleted.value) return;
    // It may also have been completed in another tab, or long ago, in a store that opened late.
    page.scope.after(isReadyDue(flow) ? readyTime : 0, () => {
      morph(() => replaceAll('/tabbar', { navigatedFromOnboarding: true }));
    });
  });

  const { question, button } = step;
  const { Scene = question ? Asking : MascotOnHill, Content = question ? Options : Prompt } = step;
  return (
    <StepPage
      class={`${css.page} ${flow.isSettling.value ? css.settling : ''}`}
      topBar={<StepHeader flow={flow} step={step} />}
      lead={question ? 'sheet' : 'scene'}
      scene={<Scene key={step.name} flow={flow} step={step} />}
      buttonLabel={button && t(isTabletLayout.value ? 'onboardingButtonNext' : button)}
      onNext={button && !question?.goesOnByItself?.() ? () => void flow.next(step) : undefined}
    >
      <Content key={step.name} flow={flow} step={step} />
    </StepPage>
  );
}

/** After games the user has waited enough. */
function isReadyDue(flow: Flow): boolean {
  return flow.isComplete.value && flow.step.value.part !== 'ending';
}

/** The step on screen. It follows the flow with a movement from one to the other. */
function useShownStep(flow: Flow): Step {
  const due = useComputed(() => (isReadyDue(flow) ? ready : flow.step.value));
  const shown = useSignal(due.peek());
  useSignalEffect(() => {
    if (due.value === shown.peek()) return;
    morph(() => {
      shown.value = due.peek();
    });
  });
  const { name } = shown.value;
  useEffect(() => {
    // Who reads with the ears or goes by keyboard starts at the new title. The first one is read with the page.
    if (shown.peek() !== flow.plan.steps[0]) document.querySelector<HTMLElement>(`.${css.page} h1`)?.focus();
  }, [name]);
  return shown.value;
}
