import type { ComponentChildren } from 'preact';
import { localizedDigits, t } from '../../data/texts';
import { Icon } from '../../ui/art/icons/Icon';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { Button } from '../../ui/Button';
import { Cloud, Trail } from '../art/moulds';
import { Thing } from '../art/Thing';
import { bundlesPerSegment, segmentTypes } from '../model/bundle';
import { segmentTitle } from '../model/titles';
import { BuildingSite } from './BuildingSite';
import type { IslandMap } from './IslandMap';
import { Isle, isleBox } from './Isle';
import { isles } from './isles';
import { comingSoon } from './journey';
import css from './MapStop.module.css';
import { Padlock, PadlockHalf } from './Padlock';

interface Props {
  map: IslandMap;
  index: number;
  onClick: () => void;
}

/** One island of the map with its name, and the way to the next one. */
export function MapStop({ map, index, onClick }: Props) {
  const island = segmentTypes[index];
  const state = map.stateOf(index);
  const isViewed = map.viewed.value === index;
  const { highest, won, stopsDone, vimzo } = map.journey;
  const isOpening = map.isFeasting.value && won !== null && index === won + 1;
  const name = island ? segmentTitle(island) : t('comingSoon');
  return (
    <li
      class={`${css.stop} ${css[state] ?? ''} ${index % 2 ? css.right : css.left} ${isViewed ? css.viewed : ''}`}
      data-index={index}
      data-testid={`roadmap_segment_item_${index}`}
    >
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
          {state === 'current' && island && (
            <small>{localizedDigits(`${stopsDone}/${bundlesPerSegment}`)}</small>
          )}
        </span>
      </button>
      {state === 'current' && island && (
        <div class={css.play} data-part="bystander">
          <Button onClick={onClick} testId="roadmapSegmentSelectionTapToPlay">
            {t('roadmapSegmentSelectionTapToPlay')}
          </Button>
        </div>
      )}
    </li>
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

/** The way leads through clouds before it reaches the stars. */
const clouds: Readonly<Record<number, readonly (readonly [x: number, y: number, size: number])[]>> = {
  5: [[-150, -70, 0.8]],
  6: [
    [150, -60, 1],
    [-140, 60, 0.9],
  ],
  7: [
    [-150, -30, 0.8],
    [150, 70, 0.9],
  ],
};

function Surroundings({ index, hasSouvenir }: { index: number; hasSouvenir: boolean }) {
  const side = index % 2 ? 1 : -1;
  const island = segmentTypes[index];
  return (
    <svg viewBox="-187 -125 375 250" class={css.surroundings} data-part="bystander" aria-hidden="true">
      {index < comingSoon && (
        <Trail along={`M${side * 30} -10C${side * 110} -60 ${-side * 20} -110 ${-side * 50} -150`} />
      )}
      {clouds[index]?.map(([x, y, size]) => (
        <g transform={`translate(${x} ${y}) scale(${size})`}>
          <Cloud opacity={0.75} />
        </g>
      ))}
      {island &&
        isles[island].passers.map(([picture, x, y, width, look]) => (
          <Thing key={picture} picture={picture} x={x} y={y} width={width} {...look} />
        ))}
      {hasSouvenir && (
        <g transform={`translate(${side * 140} 84) rotate(${side * -24}) scale(.55)`}>
          <PadlockHalf side="right" />
        </g>
      )}
    </svg>
  );
}
