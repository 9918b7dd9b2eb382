import { useRef, useState } from 'preact/hooks';
import { capitalise } from '../base/capitalise';
import { type TextKey, t } from '../data/texts';
import { Icon } from '../ui/art/icons/Icon';
import { logBoardEvent, selectSort, sort } from './board';
import { type LeaderboardSort, leaderboardSorts } from './model/ranking';
import css from './SortButton.module.css';

const names: Record<LeaderboardSort, TextKey> = { score: 'sortByScore', level: 'sortByLevel' };

export function SortButton({ class: extra }: { class: string | undefined }) {
  const menu = useRef<HTMLDivElement>(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <button
        type="button"
        class={extra}
        popovertarget="leaderboardSorts"
        aria-label={t('leaderboardSort')}
        aria-expanded={isOpen}
        data-testid="leaderboardSortButton"
        onClick={() => logBoardEvent('sort_button_clicked')}
      >
        <Icon name="sort" />
      </button>
      <div
        ref={menu}
        id="leaderboardSorts"
        popover="auto"
        class={css.menu}
        data-testid="leaderboardSortPopup"
        onToggle={event => {
          const isNowOpen = event.newState === 'open';
          setOpen(isNowOpen);
          if (isNowOpen) logBoardEvent('sort_options_viewed');
        }}
      >
        {leaderboardSorts.map(each => (
          <button
            key={each}
            type="button"
            class={css.option}
            aria-pressed={each === sort.value}
            data-testid={`leaderboard${capitalise(each)}SortOption`}
            onClick={() => {
              selectSort(each);
              menu.current!.hidePopover();
            }}
          >
            {t(names[each])}
            <Icon name="check" />
          </button>
        ))}
      </div>
    </>
  );
}
