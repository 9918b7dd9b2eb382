import { t } from '../../data/texts';
import { Icon } from '../../ui/art/icons/Icon';
import { FitText, useFitGroup } from '../../ui/FitText';
import type { FitGroup } from '../../ui/fitter';
import { lazyPart } from '../../ui/lazyPart';
import { vibrate } from '../../ui/sound/vibrate';
import type { Option, StepViewProps } from '../engine/steps';
import css from './Options.module.css';

const WheelPicker = lazyPart(async () => ({ default: (await import('../../ui/WheelPicker')).WheelPicker }));

/** The answers to choose from. */
export function Options({ flow, step }: StepViewProps) {
  const group = useFitGroup();
  const { options, optionKey, choice, isPictured } = step.question!;
  const chosen = flow.chosen(step);
  if (choice === 'wheel') {
    return (
      <WheelPicker
        label={t(step.title)}
        options={options.map(option => t(option.label))}
        index={options.indexOf(chosen[0]!)}
        onChange={index => flow.choose(step, options[index]!)}
        class={css.wheel}
        testId="agePicker"
        optionKey={optionKey}
      />
    );
  }
  return (
    <fieldset class={`${css.options} ${isPictured ? css.pictured : ''}`} data-single-taps>
      {options.map((option, i) => (
        <OptionTile
          key={option.name}
          option={option}
          isChosen={chosen.includes(option)}
          isPictured={isPictured}
          onClick={() => {
            vibrate('selection');
            flow.choose(step, option);
          }}
          group={group}
          place={i}
          testId={`${optionKey}${option.number ?? i}`}
        />
      ))}
    </fieldset>
  );
}

interface TileProps {
  option: Option;
  isChosen: boolean;
  isPictured?: boolean;
  onClick: () => void;
  group: FitGroup;
  place: number;
  testId: string;
}

function OptionTile({ option, isChosen, isPictured, onClick, group, place, testId }: TileProps) {
  const { label, Picture } = option;
  return (
    <button
      type="button"
      class={css.tile}
      style={{ '--place': place }}
      aria-pressed={isChosen}
      data-testid={testId}
      onClick={onClick}
    >
      {Picture && (
        <span class={css.picture} aria-hidden={!isPictured}>
          <Picture />
        </span>
      )}
      {!isPictured && (
        <FitText class={css.label} group={group} maxLines={2}>
          {t(label)}
        </FitText>
      )}
      <span class={css.mark}>
        <Icon name="check" />
      </span>
    </button>
  );
}
