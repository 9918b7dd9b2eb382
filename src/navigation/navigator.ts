import { computed, signal } from '@preact/signals';
import { isRecord } from '../base/read';
import { Scope } from '../base/scope';
import { isRouteName, lastingRoutes, type RouteName } from './routes';

/** Plain data only: it has to survive a reload. */
export type RouteArguments = Readonly<Record<string, unknown>>;

export interface OpenPage {
  readonly id: number;
  readonly name: RouteName;
  /** What it was opened with. */
  args: RouteArguments;
  /** Ends the moment the page is left, before it has moved out of sight. */
  readonly scope: Scope;
  /** Asked before a press on "back" closes the page. True: the page has dealt with it. */
  onBack?: () => boolean;
  answer: (value: unknown) => void;
}

interface Address {
  name: RouteName;
  args: RouteArguments;
}

const home: Address = { name: '/tabbar', args: {} };

/** The open pages, the visible one last. */
export const pages = signal<readonly OpenPage[]>([]);
export const currentRoute = computed<RouteName | undefined>(() => pages.value.at(-1)?.name);

let canOpen: (address: Address) => boolean = () => true;
let closeLayer: () => boolean = () => false;
let lastId = 0;

/**
 * Shows the first page: what the browser remembers of this tab, else what its address names, else `first`.
 * `accepts` says which pages can be opened with which arguments; all others lead home.
 * `closeTopLayer` closes what lies above the page, such as a popup, and answers whether there was something.
 */
export function startNavigator(options: {
  first: RouteName;
  firstArgs?: RouteArguments;
  accepts: (name: RouteName, args: RouteArguments) => boolean;
  closeTopLayer: () => boolean;
}): void {
  canOpen = ({ name, args }) => options.accepts(name, args);
  closeLayer = options.closeTopLayer;
  const remembered = readStack(history.state).filter(canOpen);
  const first: Address = { name: options.first, args: options.firstArgs ?? {} };
  let stack = [first];
  if (first.name === home.name) {
    const named = { name: location.pathname, args: {} } as Address;
    if (remembered.length > 0) stack = remembered;
    else if (isRouteName(named.name) && named.name !== home.name && canOpen(named)) stack = [home, named];
  }
  pages.value = stack.map(open);
  followPages();
  addEventListener('popstate', onPopState);
}

/** Whether a page is there for these arguments. Opening any other leads home. */
export const isAvailable = (name: RouteName, args: RouteArguments = {}): boolean => canOpen({ name, args });

/** Opens a page above the current one, or leads home. Settles with the page's answer once it is closed. */
export function push(name: RouteName, args: RouteArguments = {}): Promise<unknown> {
  if (name === home.name || !canOpen({ name, args })) {
    popUntil(home.name);
    return Promise.resolve(undefined);
  }
  return new Promise(resolve => {
    pages.value = [...pages.peek(), { ...open({ name, args }), answer: resolve }];
    followPages();
  });
}

/** Says what a page opens with after a reload. */
export function reviseArguments(page: OpenPage, args: RouteArguments): void {
  page.args = args;
  followPages();
}

/** Closes the current page and hands its answer to whoever opened it. */
export function pop(answer?: unknown): void {
  const top = pages.peek().length - 1;
  if (top > 0) closeFrom(top, answer);
  else popUntil(home.name);
}

/** Closes pages until one of this name is the current one; opens it in their place where there is none. */
export function popUntil(name: RouteName): void {
  const stack = pages.peek();
  const index = stack.findLastIndex(page => page.name === name);
  if (index < 0) replaceAll(name);
  else closeFrom(index + 1);
}

/** Opens a page and forgets all others. */
export function replaceAll(name: RouteName, args: RouteArguments = {}): void {
  const address = { name, args };
  closeFrom(0, undefined, [open(canOpen(address) ? address : home)]);
}

/** A press on "back": a popup, then the page itself, then the way to the page before. */
export function goBack(): void {
  if (closeLayer()) return;
  const page = pages.peek().at(-1);
  if (!page || (page.onBack?.() ?? lastingRoutes.has(page.name))) return;
  if (pages.peek().length > 1) pop();
}

function open({ name, args }: Address): OpenPage {
  return { id: ++lastId, name, args, scope: new Scope(), answer: () => {} };
}

/** Closes pages from a place in the stack on, the top one first, and puts others there. */
function closeFrom(index: number, answer?: unknown, next: readonly OpenPage[] = []): void {
  const stack = pages.peek();
  pages.value = [...stack.slice(0, index), ...next];
  followPages();
  for (const page of stack.slice(index).reverse()) {
    page.scope.close();
    page.answer(answer);
  }
}

/** Whether the browser's history is on its way back. It takes a while, and all else waits for it. */
let isMoving = false;

/**
 * Gives the browser's history one entry for each open page, above one without any: a press on "back" then always
 * reaches the app.
 */
function followPages(): void {
  if (isMoving) return;
  const stack = pages.peek().map(({ name, args }) => ({ name, args }));
  if (!isRecord(history.state)) history.replaceState({ stack: [] }, '');
  const known = readStack(history.state).length;
  if (known > stack.length) {
    isMoving = true;
    history.go(stack.length - known);
  } else if (known === stack.length) {
    history.replaceState({ stack }, '', stack.at(-1)!.name);
  } else {
    for (let i = known; i < stack.length; i++) {
      history.pushState({ stack: stack.slice(0, i + 1) }, '', stack[i]!.name);
    }
  }
}

function onPopState({ state }: PopStateEvent): void {
  if (isMoving) isMoving = false;
  else if (isRecord(state)) followBrowser(readStack(state));
  followPages();
}

/** The user has gone to another entry of the history already; the pages decide what comes of it. */
function followBrowser(wanted: readonly Address[]): void {
  const current = pages.peek();
  if (wanted.length > current.length) {
    // Forward, to pages that were closed: they open anew where the way to them is still the same.
    const closed = wanted.slice(current.length);
    const isSameWay = current.every((page, i) => page.name === wanted[i]!.name);
    if (isSameWay && closed.every(canOpen)) pages.value = [...current, ...closed.map(open)];
    return;
  }
  // Two fast presses can arrive as one. None of them goes past a page that stays.
  const presses = Math.max(1, current.length - wanted.length);
  for (let i = 1; i <= presses; i++) {
    goBack();
    if (pages.peek().length > current.length - i) break;
  }
}

function readStack(state: unknown): Address[] {
  if (!isRecord(state) || !Array.isArray(state.stack)) return [];
  return state.stack.filter(
    (item): item is Address => isRecord(item) && isRouteName(item.name) && isRecord(item.args),
  );
}
