import { useComputed, useSignal, useSignalEffect } from '@preact/signals';
import type { ComponentType } from 'preact';
import { useEffect, useLayoutEffect, useMemo, useRef } from 'preact/hooks';
import { onboardingParams } from '../../config/onboarding';
import { t } from '../../data/texts';
import { type OpenPage, pages, replaceAll } from '../../navigation/navigator';
import { hasRoadmap } from '../../roadmap/model/home';
import { focusHeading } from '../../ui/focusHeading';
import { morph } from '../../ui/morph';
import { onboardingCompleted } from '../completion';
import { GamesReady } from '../views/Hill';
import { Flow } from './Flow';
import { leapHome } from './leapHome';
import css from './OnboardingPage.module.css';
import type { Plan, Step, StepViewProps } from './steps';

const readyTime = 2000;

/** Stands for a moment between the last question and home. */
const ready: Step = {
  name: 'ready',
  part: 'ending',
  title: 'onboardingFinishGamesPrompt',
  titleKey: 'onboardingGamesReadyTitle',
  Scene: GamesReady,
  hidesBack: true,
};

/** The page of an onboarding: leads through its plan. The look draws the step that is due. */
export function onboardingPage(plan: Plan, Look: ComponentType<StepViewProps>) {
  return function OnboardingPage({ page }: { page: OpenPage }) {
    const flow = useMemo(() => new Flow(plan, page.scope), []);
    const step = useShownStep(flow);
    useLayoutEffect(() => {
      page.onBack = () => {
        flow.back();
        return true;
      };
    }, []);
    useEffect(() => {
      const { load } = flow.stepAhead() ?? {};
      void load?.().catch(() => {});
    }, [step]);
    useEffect(() => void fetchPictures(flow), []);
    useSignalEffect(() => {
      // It may also have been completed in another tab, or long ago, in a store that opened late. A game that lies
      // above comes to its end.
      if (!onboardingCompleted.value || pages.value.at(-1) !== page) return;
      return page.scope.after(isReadyDue(flow) ? readyTime : 0, () => {
        const goHome = () => replaceAll('/tabbar', { navigatedFromOnboarding: true });
        morph(goHome, { arriving: hasRoadmap() ? '[data-playing-piece]' : undefined, move: leapHome });
      });
    });
    // The mascot is at home now.
    if (!pages.value.includes(page)) return null;
    return (
      <div class={`${css.page} ${flow.isSettling.value ? css.settling : ''}`} data-step={step.name}>
        <Look flow={flow} step={step} />
        {step.time !== undefined && !step.takesTaps && (
          <button
            type="button"
            class={css.onward}
            aria-label={t('continueText')}
            data-testid="nextButton"
            onClick={() => void flow.next(step)}
          />
        )}
      </div>
    );
  };
}

/** While the first steps are read, and one after the other: all at once would hold up a tap. */
async function fetchPictures({ steps }: Flow): Promise<void> {
  // Where it fails, the questions try again.
  for (const { question } of steps) await question?.pictures?.().catch(() => {});
}

/** After a first round of games, or a page that took its time, the user has waited enough. */
function isReadyDue(flow: Flow): boolean {
  const hasWaited = onboardingParams.value.gamifiedOnbEnabled || flow.step.value.time !== undefined;
  return flow.isComplete.value && !hasWaited;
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
  const lastName = useRef(name);
  useEffect(() => {
    // Who reads with the ears or goes by keyboard starts at the new title. The first one is read with the page.
    if (name === lastName.current) return;
    lastName.current = name;
    return focusHeading(document.querySelector<HTMLElement>(`.${css.page}`)!);
  }, [name]);
  return shown.value;
}
