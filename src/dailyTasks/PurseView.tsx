import { formatNumber } from '../data/texts';
import { ScoreCoin } from '../ui/art/motion/ScoreCoin';
import type { Purse } from './Purse';
import css from './PurseView.module.css';

export function PurseView({ purse }: { purse: Purse }) {
  const points = purse.points.value;
  return (
    <p class={css.purse} data-testid="dailyTaskPoints">
      <span
        ref={coin => {
          purse.coin = coin;
        }}
        class={css.coin}
      >
        <ScoreCoin size={24} play={false} />
      </span>
      <b key={points}>{formatNumber(points)}</b>
    </p>
  );
}
