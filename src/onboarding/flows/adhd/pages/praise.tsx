import { t } from '../../../../data/texts';
import { bead } from '../../../../ui/art/vimzo/body';
import type { Costume } from '../../../../ui/art/vimzo/costumes/costume';
import { Bead } from '../../../../ui/art/vimzo/Head';
import { Vimzo } from '../../../../ui/art/vimzo/Vimzo';
import type { StepViewProps } from '../../../engine/steps';
import { Butterfly } from '../scenery/Butterfly';
import { Meadow } from '../scenery/Meadow';
import { Sock } from '../scenery/Sock';
import css from './praise.module.css';

const petals = [
  [60, 250, 20],
  [110, 180, -30],
  [170, 230, 50],
  [230, 170, 10],
  [290, 240, -50],
  [345, 276, 30],
  [30, 296, -20],
  [90, 420, 60],
  [300, 440, 0],
  [200, 130, -60],
  [350, 210, 80],
  [24, 170, 40],
] as const;
const colors = ['#ff9fb8', '#ffe3b0', '#ffb36b', '#a6f2e4'];

/** A sock on each outer bead. */
const socks: Costume = {
  bead: (x, y) => (
    <>
      <Bead x={x} y={y} fill={bead} />
      {x !== 100 && (
        <g transform={`translate(${x} ${y + 26}) rotate(${x < 100 ? 10 : -14}) scale(1.2)`}>
          <Sock pattern="stripes" />
        </g>
      )}
    </>
  ),
};

const Praise = ({ step, costume }: Pick<StepViewProps, 'step'> & { costume?: Costume }) => (
  <>
    <Meadow
      hasSun
      drawing={
        <g class={css.petals}>
          {petals.map(([x, y, turn], i) => (
            <ellipse
              key={x}
              rx="5"
              ry="10"
              fill={colors[i % colors.length]}
              transform={`translate(${x} ${y}) rotate(${turn})`}
            />
          ))}
        </g>
      }
    >
      <Vimzo pose="cheer" costume={costume} size={210} class={css.mascot} />
      <Butterfly x={187} y={536} size={60} class={css.carried} />
    </Meadow>
    <h1 class={css.text} tabIndex={-1} data-testid={step.titleKey}>
      {t(step.title)}
    </h1>
  </>
);

export const FirstPraise = ({ step }: StepViewProps) => <Praise step={step} />;

export const SecondPraise = ({ step }: StepViewProps) => <Praise step={step} costume={socks} />;
