import type { ComponentChildren } from 'preact';
import { useRef } from 'preact/hooks';
import { formatShare, t } from '../../data/texts';
import { Icon } from '../../ui/art/icons/Icon';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { Button } from '../../ui/Button';
import { bundlesPerSegment, segmentTypes } from '../model/bundle';
import { segmentTitle } from '../model/titles';
import { BuildingSite } from './BuildingSite';
import type { IslandMap } from './IslandMap';
import { Isle, isleBox } from './Isle';
import css from './MapStop.module.css';
import { Padlock } from './Padlock';
import { Surroundings } from './Surroundings';

interface Props {
  map: IslandMap;
  index: number;
  onClick: () => void;
}

/** One island of the map with its name, and the way to the next one. */
export function MapStop({ map, index, onClick }: Props) {
  const state = map.stateOf(index);
  const distance = Math.abs(map.viewed.value - index);
  // Far from the window it only keeps its height.
  const wasNear = useRef(false);
  wasNear.current ||= distance <= 2;
  const look = [css.stop, css[state], index % 2 ? css.right : css.left, distance === 0 && css.viewed];
  return (
    <li
      class={look.filter(Boolean).join(' ')}
      data-index={index}
      data-testid={`roadmap_segment_item_${index}`}
    >
      {wasNear.current && <Island map={map} index={index} onClick={onClick} />}
    </li>
  );
}

function Island({ map, index, onClick }: Props) {
  const island = segmentTypes[index];
  const state = map.stateOf(index);
  const { highest, won, stopsDone, vimzo } = map.journey;
  const isOpening = map.isFeasting.value && won !== null && index === won + 1;
  const name = island ? segmentTitle(island) : t('comingSoon');
  return (
    <>
      <Surroundings index={index} hasSouvenir={state === 'current' && won !== null} />
      <button
        type="button"
        class={css.island}
        aria-label={state === 'locked' ? t('lockedLabel', { name }) : undefined}
        onClick={onClick}
      >
        <Layer part="land">
          {island ? <Isle island={island} grey={state === 'locked'} /> : <BuildingSite />}
          {island && isOpening && <Isle island={island} grey part="grey" />}
          {island && (isOpening || index === highest + 1) && <Lock />}
        </Layer>
        {state === 'current' && (
          <Layer part="vimzo">
            <Vimzo pose={won === null ? 'wave' : 'cheer'} costume={vimzo} size={124} class={css.vimzo} />
          </Layer>
        )}
        <span class={css.name} data-part="bystander">
          {state === 'done' && <Icon name="check" />}
          {state === 'locked' && island && <Icon name="lock" />}
          {name}
          {state === 'current' && island && <small>{formatShare(stopsDone, bundlesPerSegment)}</small>}
        </span>
      </button>
      {state === 'current' && island && (
        <div class={css.play} data-part="bystander">
          <Button onClick={onClick} testId="roadmapSegmentSelectionTapToPlay">
            {t('roadmapSegmentSelectionTapToPlay')}
          </Button>
        </div>
      )}
    </>
  );
}

function Lock() {
  return (
    <svg viewBox={isleBox} data-part="lock" aria-hidden="true">
      <g transform="translate(0 -20) scale(.62)">
        <radialGradient id="lock-flash">
          <stop offset=".3" stop-color="#fffbe8" />
          <stop offset=".62" stop-color="#fff0b8" stop-opacity=".8" />
          <stop offset="1" stop-color="#fff0b8" stop-opacity="0" />
        </radialGradient>
        <circle cy="26" r="92" fill="url(#lock-flash)" data-part="flash" />
        <Padlock />
      </g>
    </svg>
  );
}

/** What lies in a layer grows and shrinks with the island. */
function Layer({ part, children }: { part: string; children: ComponentChildren }) {
  return (
    <span class={css.layer} data-part={part}>
      <span class={css.nearness}>{children}</span>
    </span>
  );
}
