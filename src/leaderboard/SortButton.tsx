import { useRef } from 'preact/hooks';
import { capitalise } from '../base/capitalise';
import { type TextKey, t } from '../data/texts';
import { Icon } from '../ui/art/icons/Icon';
import { IconButton } from '../ui/IconButton';
import { logBoardEvent, selectSort, sort } from './board';
import { type LeaderboardSort, leaderboardSorts } from './model/ranking';
import css from './SortButton.module.css';

const names: Record<LeaderboardSort, TextKey> = { score: 'sortByScore', level: 'sortByLevel' };

export function SortButton({ class: extra = '' }: { class?: string }) {
  const menu = useRef<HTMLDivElement>(null);
  return (
    <>
      <IconButton
        icon="sort"
        label={t('leaderboardSort')}
        popover="leaderboardSorts"
        class={extra}
        testId="leaderboardSortButton"
        onClick={() => logBoardEvent('sort_button_clicked')}
      />
      <div
        ref={menu}
        id="leaderboardSorts"
        popover="auto"
        class={css.menu}
        data-testid="leaderboardSortPopup"
        onToggle={event => {
          if (event.newState === 'open') logBoardEvent('sort_options_viewed');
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
