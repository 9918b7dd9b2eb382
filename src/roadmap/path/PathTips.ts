import { signal } from '@preact/signals';
import { startBundleTest } from '../../assessments/launch';
import type { GameId } from '../../base/games';
import { change } from '../../data/store';
import { openGame } from '../../games/openGame';
import { logAnalyticsEvent } from '../../gateway/events';
import { nextTodayGame } from '../../today/plan';
import { vibrate } from '../../ui/sound/vibrate';
import { bundleParams } from '../bundleEvents';
import type { RoadmapBundleModel } from '../model/bundle';
import { roadmap } from '../model/roadmap';
import { bundleMascotType, openGamesOf } from '../model/rules';
import { skipTestBundle } from '../model/testBundles';
import { vimzoOf } from '../vimzos/catalogue';
import type { PathPlace } from './stretches';

/** The card of the stop to play now, or a small bubble on a stop or a Vimzo that must wait. */
export interface Tip {
  readonly kind: 'current' | 'locked' | 'vimzo';
  readonly bundle: RoadmapBundleModel;
  readonly place: PathPlace;
}

/** What taps on the path do. One thing at a time is open over it. */
export class PathTips {
  readonly open = signal<Tip | undefined>(undefined);

  tapStop(bundle: RoadmapBundleModel, place: PathPlace): void {
    const state = roadmap.stateOf(bundle);
    if (state === 'locked') {
      if (!this.toggle({ kind: 'locked', bundle, place })) return;
      const { bundleName, bundleType } = bundleParams(bundle);
      logAnalyticsEvent('click_locked_bundle', { bundleName, bundleType }, { page: 'home' });
      logAnalyticsEvent('bundle_locked_message', { bundleLockedMessage: bundleName, bundleType });
      return;
    }
    vibrate('medium');
    if (state === 'done') {
      this.close();
      logAnalyticsEvent('click_completed_bundle', bundleParams(bundle), { page: 'home' });
      return;
    }
    logBundleClick(bundle, 'roadmap');
    if (this.open.peek()?.kind === 'current') this.dismiss();
    else {
      this.open.value = { kind: 'current', bundle, place };
      const nextGame = openGamesOf(bundle)[0];
      const params = bundleParams(bundle, { nextGame, source: 'roadmap', withScore: true });
      logAnalyticsEvent('view_bundle_tooltip', params, { page: 'home' });
    }
  }

  tapVimzo(bundle: RoadmapBundleModel, place: PathPlace): void {
    vibrate('medium');
    if (!this.toggle({ kind: 'vimzo', bundle, place })) return;
    const vimzo = vimzoOf(bundleMascotType(bundle)!, roadmap.islands.peek().length > 0);
    logAnalyticsEvent('click_locked_vimzo', { vimzoName: vimzo }, { page: 'home' });
    logAnalyticsEvent('vimzo_locked_message', { vimzoLockedMessage: vimzo }, { page: 'home' });
  }

  /** A second tap on the same thing closes what the first one has opened. */
  private toggle(tip: Tip): boolean {
    const { kind, bundle } = this.open.peek() ?? {};
    const isOpen = kind === tip.kind && bundle?.id === tip.bundle.id;
    this.open.value = isOpen ? undefined : tip;
    return !isOpen;
  }

  /** The player has turned away from it. */
  dismiss(): void {
    const { kind, bundle } = this.open.peek() ?? {};
    if (kind === 'current' && bundle) {
      const params = bundleParams(bundle, { source: 'roadmap', withScore: true });
      logAnalyticsEvent('close_bundle_tooltip', params);
    }
    this.close();
  }

  close(): void {
    this.open.value = undefined;
  }

  /** Plays the next game of the current bundle, or asks its part of a test. */
  start(entryPoint: 'button' | 'gameIcon'): void {
    const bundle = roadmap.current.peek();
    if (!bundle) return;
    vibrate('medium');
    const occasion = { entryPoint, source: 'roadmap', withScore: true };
    logAnalyticsEvent('click_bundle_start', bundleParams(bundle, occasion), { page: 'home' });
    logAnalyticsEvent('start_bundle', bundleParams(bundle, occasion));
    open(bundle, 'roadmap');
    this.close();
  }

  /** Leaves out a test that the player doesn't want to take. */
  async skipTest(): Promise<void> {
    this.close();
    const bundle = roadmap.current.peek();
    if (!bundle) return;
    vibrate('medium');
    const params = bundleParams(bundle, { source: 'roadmap', withScore: true });
    logAnalyticsEvent('click_bundle_skip', params, { page: 'home' });
    await change(skipTestBundle);
    logAnalyticsEvent('bundle_skip', params, { page: 'home' });
  }

  /** Lets the player exchange games of the current bundle. */
  async change(): Promise<void> {
    this.close();
    const bundle = roadmap.current.peek();
    if (!bundle) return;
    const { changeBundle } = await import('../swap/changeBundle');
    await changeBundle(bundle);
  }

  tapPlayedGame(game: GameId): void {
    const bundle = roadmap.current.peek();
    if (!bundle) return;
    const params = { ...bundleParams(bundle, { source: 'tooltip' }), game };
    logAnalyticsEvent('completed_game_clicked', params, { page: 'tooltip' });
  }

  /** The card on top goes on with the day, and after that with the path. */
  goOn(): void {
    this.close();
    const bundle = roadmap.current.peek();
    if (bundle) logBundleClick(bundle, 'topButton');
    vibrate('medium');
    const game = nextTodayGame.peek();
    if (game) {
      openGame(game, 'topButton');
      return;
    }
    if (!bundle) return;
    logAnalyticsEvent('start_bundle', bundleParams(bundle, { source: 'topButton' }));
    open(bundle, 'topButton');
  }
}

function open(bundle: RoadmapBundleModel, source: 'roadmap' | 'topButton'): void {
  const [game] = openGamesOf(bundle);
  if (game) openGame(game, source);
  else if (bundle.testBundleType) startBundleTest(bundle);
}

function logBundleClick(bundle: RoadmapBundleModel, source: 'roadmap' | 'topButton'): void {
  const name = nextTodayGame.peek() ? 'click_daily_bundle' : 'click_bundle';
  logAnalyticsEvent(name, bundleParams(bundle, { source, withScore: true }), { page: 'home' });
}
