import type { ComponentChildren } from 'preact';
import { useRef, useState } from 'preact/hooks';
import { t } from '../../data/texts';
import { logAnalyticsEvent } from '../../gateway/events';
import { lazyPicture } from '../../ui/art/lazyPicture';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { Button } from '../../ui/Button';
import { waterAhead } from '../art/palettes';
import { bundleParams } from '../bundleEvents';
import { type SegmentType, segmentTypes } from '../model/bundle';
import { roadmap } from '../model/roadmap';
import { segmentTitle } from '../model/titles';
import pathCss from './Path.module.css';
import css from './PathEnd.module.css';
import { useZone } from './PathWindow';

interface Props {
  /** The last island in sight, whose water goes on. */
  look: SegmentType;
  /** Looks over the card's edge. */
  picture: ComponentChildren;
  testId: string;
  children: ComponentChildren;
}

/** A card in the water where the path ends for now. */
function PathEnd({ look, picture, testId, children }: Props) {
  const end = useRef<HTMLDivElement>(null);
  const card = useRef<HTMLDivElement>(null);
  const [isNear, setNear] = useState(false);
  useZone('near', end, ({ isIntersecting }) => isIntersecting && setNear(true));
  useZone('open', card, ({ isIntersecting }) => {
    const bundle = roadmap.current.peek();
    if (isIntersecting && bundle) logAnalyticsEvent('roadmap_final_view', bundleParams(bundle));
  });
  return (
    <div ref={end} class={pathCss.ahead} style={{ '--water': waterAhead(look) }} data-look={look}>
      <div ref={card} class={css.card} data-testid={testId}>
        <div class={css.picture}>{isNear && picture}</div>
        {children}
      </div>
    </div>
  );
}

/** All islands from afar are no part of the first screen's script. */
const IslandAhead = lazyPicture(() => import('../islands/IslandAhead'));

/** The island that comes after the furthest one, from 0 to 8, or the promise of one. */
export function UpNext({ after, onExplore }: { after: number; onExplore: () => void }) {
  const island = segmentTypes[after + 1];
  return (
    <PathEnd look={segmentTypes[after]!} picture={<IslandAhead />} testId="nextIslandCard">
      <p class={css.chip}>{t('pathEndSegmentUpNext')}</p>
      <h2 class={css.name}>{island ? segmentTitle(island) : `${t('comingSoon')} …`}</h2>
      <p class={css.text}>{t(island ? 'pathEndSegmentSubtitle' : 'pathEndSegmentSubtitleComingSoon')}</p>
      <Button size="small" variant="secondary" onClick={onExplore} testId="exploreJourneyButton">
        {t('pathEndSegmentExploreJourney')}
      </Button>
    </PathEnd>
  );
}

/** The end of the one-line path, from which a button leads back to where the player is. */
export function LineEnd({ look, onContinue }: { look: SegmentType; onContinue: () => void }) {
  return (
    <PathEnd look={look} picture={<Vimzo pose="lookUp" size={150} calm />} testId="pathEndCard">
      <h2 class={css.name}>{t('pathEndTitle')}</h2>
      <Button
        size="small"
        onClick={() => {
          const bundle = roadmap.current.peek();
          if (bundle) logAnalyticsEvent('roadmap_final_click', bundleParams(bundle));
          onContinue();
        }}
        testId="pathEndContinueButton"
      >
        {t('pathEndContinuePlaying')}
      </Button>
    </PathEnd>
  );
}
