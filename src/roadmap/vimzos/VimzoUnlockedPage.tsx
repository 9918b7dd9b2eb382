import { useEffect } from 'preact/hooks';
import { t } from '../../data/texts';
import { logAnalyticsEvent } from '../../gateway/events';
import { type OpenPage, pop } from '../../navigation/navigator';
import { costumeFor } from '../../ui/art/vimzo/costumes';
import { Vimzo } from '../../ui/art/vimzo/Vimzo';
import { ScaleIn } from '../../ui/entrances';
import type { VimzoType } from '../model/bundle';
import { companionsOf, homeOf, vimzoOf } from './catalogue';
import { Presentation } from './Presentation';
import { Stage } from './Stage';
import css from './VimzoUnlockedPage.module.css';

const textsAfter = 1000;
const eventPage = { page: 'vimzo_unlocked' };

/** Presents the Vimzo that was just won. */
export default function VimzoUnlockedPage({ page }: { page: OpenPage }) {
  const type = page.args.vimzoTypeEnum as VimzoType;
  const onIslands = page.args.isRoadmapVersionSegments === true;
  const vimzo = vimzoOf(type, onIslands);
  const shown = vimzo ?? 'waving';
  const params = { unlockedVimzoName: vimzo ? `${vimzo}Vimzo` : '' };
  useEffect(() => {
    logAnalyticsEvent('vimzo_unlocked', params, eventPage);
    logAnalyticsEvent('view_vimzo_unlocked', params, eventPage);
  }, []);

  return (
    <Presentation
      stage={
        <Stage place={onIslands ? homeOf(type) : undefined}>
          {/* It comes on stage dressed. */}
          {costumeFor(shown) && (
            <div class={css.hero}>
              <Vimzo costume={shown} size={230} />
              <Vimzo costume={shown} size={230} silhouette class={css.glow} />
            </div>
          )}
        </Stage>
      }
      buttonLabel={t('vimzoModalButtonTitle')}
      delayMs={textsAfter}
      onClose={() => pop()}
      onContinue={() => {
        pop();
        logAnalyticsEvent('click_continue', params, eventPage);
      }}
    >
      <ScaleIn class={css.told} delayMs={textsAfter} durationMs={300} curve="var(--spring)">
        <h1>{t(`${shown}VimzoName`)}</h1>
        <p class={css.news}>{t('newVimzoUnlocked')}</p>
        <p>{vimzo && t(`${vimzo}VimzoDescription`)}</p>
        <Companions of={type} onIslands={onIslands} />
      </ScaleIn>
    </Presentation>
  );
}

/** Those around it: the ones before it are won, the others wait. */
function Companions({ of, onIslands }: { of: VimzoType; onIslands: boolean }) {
  const all = companionsOf(of);
  return (
    <div class={css.companions}>
      {all.map((type, i) => {
        const vimzo = vimzoOf(type, onIslands);
        return (
          vimzo && (
            <span key={type} class={type === of ? css.current : ''}>
              <Vimzo costume={vimzo} size={40} calm silhouette={i > all.indexOf(of)} />
            </span>
          )
        );
      })}
    </div>
  );
}
