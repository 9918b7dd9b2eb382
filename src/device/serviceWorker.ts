import { effect, signal } from '@preact/signals';
import { clock } from '../base/clock';
import type { Scope } from '../base/scope';
import { language } from '../data/texts';
import { currentRoute } from '../navigation/navigator';
import type { Order } from '../offlineWorker';

const checkPause = 60 * 60_000;
/** The way home goes through the browser's history, which would call off a reload. */
const calmTime = 500;

/** Whether a new version of the app is loaded and waits to take over. */
export const updateWaiting = signal(false);

let registration: ServiceWorkerRegistration | undefined;

/**
 * Keeps the app for offline use, and looks for a new version whenever the user returns, at most hourly.
 * Call it once the first page stands: the whole app is fetched then. Never fails.
 */
export async function registerServiceWorker(): Promise<void> {
  if (!import.meta.env.PROD || !('serviceWorker' in navigator)) return;
  try {
    registration = await navigator.serviceWorker.register('/sw.js');
    announceWaiting(registration);
    registration.addEventListener('updatefound', () => {
      const worker = registration?.installing;
      worker?.addEventListener('statechange', () => announceWaiting(registration));
    });
  } catch (error) {
    console.warn('the app could not be kept for offline use', error);
    return;
  }
  effect(() => {
    const worker = registration?.active ?? registration?.installing;
    tell(worker, { task: 'keepLanguage', language: language.value });
  });
  let lastCheck = clock.now();
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden' || clock.now() - lastCheck < checkPause) return;
    lastCheck = clock.now();
    // Offline there is nothing new to find.
    registration?.update().catch(() => {});
  });
}

/** What a notification carries that was tapped, until somebody has followed it. */
export const tappedMessage = signal<Readonly<Record<string, unknown>> | undefined>(undefined);

/** What came with the last message while the app was in view. */
export const receivedMessage = signal<Readonly<Record<string, unknown>> | undefined>(undefined);

/**
 * Call it at the start: a tapped notification may have opened the page, and another tab may take a new version at any
 * moment. It comes here too, but into no game.
 */
export function followWorker(scope: Scope): void {
  const workers: ServiceWorkerContainer | undefined = navigator.serviceWorker;
  workers?.addEventListener('message', ({ data }) => {
    if (data?.received) receivedMessage.value = data.received;
    else tappedMessage.value = data ?? {};
  });
  // The very first worker takes over a page of its own version: only later ones call for a reload.
  let hadWorker = workers?.controller !== null;
  workers?.addEventListener('controllerchange', () => {
    if (hadWorker) scope.add(effect(() => reloadAtHome(scope)));
    hadWorker = true;
  });
}

function reloadAtHome(scope: Scope): (() => void) | undefined {
  if (currentRoute.value !== '/tabbar') return undefined;
  return scope.after(calmTime, () => location.reload());
}

const tell = (worker: ServiceWorker | null | undefined, order: Order) => worker?.postMessage(order);

/**
 * Looks for a newer version and loads it, ready to be activated. False where there is none.
 * Fails where the network does.
 */
export async function loadUpdate(): Promise<boolean> {
  // Where nothing keeps the app, a reload brings what is newest; after one there is nothing newer.
  if (!registration) return !wasReloaded();
  if (registration.waiting) return true;
  await registration.update();
  const worker = registration.installing;
  if (worker) await new Promise(resolve => worker.addEventListener('statechange', resolve, { once: true }));
  return registration.waiting !== null;
}

/** Lets the new version take over. Every open tab then reloads once. */
export function activateWaiting(): void {
  const worker = registration?.waiting;
  if (!worker) {
    location.reload();
    return;
  }
  // A page that was loaded past the worker isn't told of a change of it.
  worker.addEventListener('statechange', () => {
    if (worker.state === 'activated') location.reload();
  });
  tell(worker, { task: 'takeOver' });
}

function wasReloaded(): boolean {
  const [start] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return start?.type === 'reload';
}

function announceWaiting(current: ServiceWorkerRegistration | undefined): void {
  // Without an active worker the waiting one is the first and takes over by itself.
  if (current?.waiting && current.active) updateWaiting.value = true;
}
