import { computed, signal } from '@preact/signals';
import { isRecord } from '../base/read';
import { Scope } from '../base/scope';
import { isRouteName, type RouteName } from './routes';

/** Plain data only: it has to survive a reload. */
export type RouteArguments = Readonly<Record<string, unknown>>;

export interface OpenPage {
  readonly id: number;
  readonly name: RouteName;
  readonly args: RouteArguments;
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
  // An entry of our own below the first page lets a press on "back" there be answered by the app.
  if (!isRecord(history.state)) {
    history.replaceState({ stack: [] }, '');
    stack.forEach((_, i) => {
      const below = stack.slice(0, i + 1);
      history.pushState({ stack: below }, '', addressOf(below));
    });
  } else {
    history.replaceState(snapshot(), '', addressOf(stack));
  }
  addEventListener('popstate', onPopState);
}

/** Whether a page is there for these arguments. Opening any other leads home. */
export const isAvailable = (name: RouteName, args: RouteArguments = {}): boolean => canOpen({ name, args });

/** Opens a page above the current one. Settles with the page's answer once it is closed. */
export function push(name: RouteName, args: RouteArguments = {}): Promise<unknown> {
  const page = open(allowed({ name, args }));
  pages.value = [...pages.peek(), page];
  sync({ kind: 'push' });
  return new Promise(resolve => {
    page.answer = resolve;
  });
}

/** Closes the current page and hands its answer to whoever opened it. */
export function pop(answer?: unknown): void {
  const stack = pages.peek();
  if (stack.length < 2) {
    replaceAll(home.name);
    return;
  }
  closeFrom(stack.length - 1, answer);
  sync({ kind: 'back', steps: 1 });
}

/** Closes pages until one of this name is the current one; opens it in their place where there is none. */
export function popUntil(name: RouteName): void {
  const stack = pages.peek();
  const index = stack.findLastIndex(page => page.name === name);
  if (index < 0) {
    replaceAll(name);
  } else if (index < stack.length - 1) {
    closeFrom(index + 1);
    sync({ kind: 'back', steps: stack.length - 1 - index });
  }
}

/** Opens a page in place of the current one. */
export function replace(name: RouteName, args: RouteArguments = {}): void {
  const stack = pages.peek();
  const page = open(allowed({ name, args }));
  const left = stack.at(-1);
  pages.value = [...stack.slice(0, -1), page];
  if (left) close(left);
  sync({ kind: 'replace' });
}

/** Opens a page and forgets all others. */
export function replaceAll(name: RouteName, args: RouteArguments = {}): void {
  const left = pages.peek();
  pages.value = [open(allowed({ name, args }))];
  left.forEach(page => {
    close(page);
  });
  if (left.length > 1) sync({ kind: 'back', steps: left.length - 1 });
  sync({ kind: 'replace' });
}

/** A press on "back": a popup, then the page itself, then the way to the page before. */
export function goBack(): void {
  if (closeLayer()) return;
  const page = pages.peek().at(-1);
  if (page?.onBack?.()) return;
  if (pages.peek().length > 1 || page?.name !== home.name) pop();
}

function allowed(address: Address): Address {
  return canOpen(address) ? address : home;
}

function open({ name, args }: Address): OpenPage {
  return { id: ++lastId, name, args, scope: new Scope(), answer: () => {} };
}

function close(page: OpenPage, answer?: unknown): void {
  page.scope.close();
  page.answer(answer);
}

function closeFrom(index: number, answer?: unknown): void {
  const stack = pages.peek();
  pages.value = stack.slice(0, index);
  stack
    .slice(index)
    .reverse()
    .forEach(page => {
      close(page, answer);
    });
}

// The browser's history follows the pages. It moves back only after a while, so its steps wait for each other.
type Step = { kind: 'push' } | { kind: 'replace' } | { kind: 'back'; steps: number };
const steps: { step: Step; state: ReturnType<typeof snapshot>; address: string }[] = [];
let awaitsBack = false;

function sync(step: Step): void {
  const stack = pages.peek();
  steps.push({ step, state: snapshot(), address: addressOf(stack) });
  takeSteps();
}

function takeSteps(): void {
  while (steps.length > 0 && !awaitsBack) {
    const { step, state, address } = steps.shift()!;
    if (step.kind === 'push') history.pushState(state, '', address);
    else if (step.kind === 'replace') history.replaceState(state, '', address);
    else {
      awaitsBack = true;
      history.go(-step.steps);
    }
  }
}

function onPopState(event: PopStateEvent): void {
  if (awaitsBack) {
    awaitsBack = false;
    takeSteps();
    return;
  }
  const stack = readStack(event.state);
  const current = pages.peek();
  if (stack.length > current.length) {
    // Forward, to a page that was closed: it opens anew.
    pages.value = [...current, ...stack.slice(current.length).map(allowed).map(open)];
    return;
  }
  // The browser has gone back already. Bring its entry again, then decide as for our own back button.
  history.pushState(snapshot(), '', addressOf(current));
  goBack();
}

function snapshot() {
  return { stack: pages.peek().map(({ name, args }) => ({ name, args })) };
}

function addressOf(stack: readonly { name: RouteName }[]): string {
  return stack.at(-1)!.name;
}

function readStack(state: unknown): Address[] {
  if (!isRecord(state) || !Array.isArray(state.stack)) return [];
  return state.stack.filter(
    (item): item is Address => isRecord(item) && isRouteName(item.name) && isRecord(item.args),
  );
}
