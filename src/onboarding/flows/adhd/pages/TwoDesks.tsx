import { t } from '../../../../data/texts';
import { FilledText } from '../../../../ui/FilledText';
import type { StepViewProps } from '../../../engine/steps';
import { After, Before } from '../scenery/Desk';
import { Words } from '../Words';
import { Compare } from './Compare';

/** A desk, and the same desk ten minutes later. */
export const TwoDesks = ({ flow, step }: StepViewProps) => (
  <Compare Before={Before} After={After} onMove={() => flow.events.sliderMoved(step)} />
);

export const OneThingIsDone = ({ step }: StepViewProps) => {
  const done = <strong>{t('adhdOnbControlDefinitivePercentage')}</strong>;
  return (
    <Words step={step} title={<FilledText text={step.title} values={{ definitivePercentage: done }} />}>
      {t('adhdOnbControlSubtitle')}
    </Words>
  );
};
