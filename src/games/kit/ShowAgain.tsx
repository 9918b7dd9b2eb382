import { t } from '../../data/texts';
import { Icon } from '../../ui/art/icons/Icon';
import { ToolCounterBadge } from '../../ui/ToolCounterBadge';
import css from './ShowAgain.module.css';
import { refillIcon, useOne } from './ToolButton';
import type { ToolStock } from './tools';

interface Props {
  stock: ToolStock;
  /** The replay runs: the button is out of the way. */
  isShowing: boolean;
  /** Replays what the player had to remember. */
  onShow: () => unknown;
  testId: string;
}

/** Says what it does until it was used for the first time. */
export function ShowAgain({ stock, isShowing, onShow, testId }: Props) {
  const show = () => useOne(stock, onShow);
  return (
    <div class={css.place} data-hidden={isShowing || undefined}>
      <ToolCounterBadge
        label={t('showAgainButtonText')}
        count={stock.count}
        onTap={show}
        onEmptyTap={() => void stock.refill().then(isGranted => isGranted && show())}
        refillIcon={refillIcon()}
        disabled={isShowing}
        class={css.button}
        testId={testId}
      >
        <span class={css.face}>
          <Icon name="showAgain" class={css.icon} />
          {!stock.wasUsed && <span>{t('showAgainButtonText')}</span>}
        </span>
      </ToolCounterBadge>
    </div>
  );
}
