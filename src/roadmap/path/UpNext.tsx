import { t } from '../../data/texts';
import { lazyPicture } from '../../ui/art/lazyPicture';
import { Button } from '../../ui/Button';
import { waterAhead } from '../art/palettes';
import { segmentTypes } from '../model/bundle';
import { segmentTitle } from '../model/titles';
import pathCss from './Path.module.css';
import css from './UpNext.module.css';

/** All islands from afar are no part of the first screen's script. */
const IslandAhead = lazyPicture(() => import('./IslandAhead'));

interface Props {
  /** The furthest island that can be played, from 0 to 8. */
  after: number;
  onExplore: () => void;
}

/** Where the path ends for now, and what lies behind it. */
export function UpNext({ after, onExplore }: Props) {
  const last = segmentTypes[after]!;
  const island = segmentTypes[after + 1];
  return (
    <div class={pathCss.ahead} style={{ '--water': waterAhead(last) }} data-look={last}>
      <div class={css.card} data-testid="nextIslandCard">
        <div class={css.island}>
          <IslandAhead />
        </div>
        <p class={css.chip}>{t('pathEndSegmentUpNext')}</p>
        <h2 class={css.name}>{island ? segmentTitle(island) : `${t('comingSoon')} …`}</h2>
        <p class={css.text}>{t(island ? 'pathEndSegmentSubtitle' : 'pathEndSegmentSubtitleComingSoon')}</p>
        <Button size="small" variant="secondary" onClick={onExplore} testId="exploreJourneyButton">
          {t('pathEndSegmentExploreJourney')}
        </Button>
      </div>
    </div>
  );
}
