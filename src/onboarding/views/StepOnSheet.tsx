import { t } from '../../data/texts';
import { StepPage } from '../../ui/StepPage';
import { isTabletLayout } from '../../ui/tablet';
import type { StepViewProps } from '../engine/steps';
import { Asking } from './Asking';
import { MascotOnHill } from './Hill';
import { Options } from './Options';
import { Prompt } from './Prompt';
import { StepHeader } from './StepHeader';
import css from './StepOnSheet.module.css';

/** The look with the mascot at home, above a white sheet. */
export function StepOnSheet({ flow, step }: StepViewProps) {
  const { question, button, Page, SmallPrint } = step;
  const { Scene = question ? Asking : MascotOnHill, Content = question ? Options : Prompt } = step;
  const header = <StepHeader flow={flow} step={step} />;
  if (Page)
    return (
      <div class={`${css.step} ${css.whole}`}>
        {header}
        <Page key={step.name} flow={flow} step={step} />
      </div>
    );
  return (
    <StepPage
      class={css.step}
      topBar={header}
      lead={question ? 'sheet' : 'scene'}
      scene={<Scene key={step.name} flow={flow} step={step} />}
      buttonLabel={button && t(isTabletLayout.value ? 'onboardingButtonNext' : button)}
      onNext={button && !question?.goesOnByItself?.() ? () => void flow.next(step) : undefined}
      smallPrint={SmallPrint && <SmallPrint />}
    >
      <Content key={step.name} flow={flow} step={step} />
    </StepPage>
  );
}
