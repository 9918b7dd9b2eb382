import { batch, computed, signal } from '@preact/signals';
import { createRandom } from '../../base/random';
import { t } from '../../data/texts';
import { logAnalyticsEvent } from '../../gateway/events';
import { showSnackBar } from '../../ui/SnackBar';
import { vibrate } from '../../ui/sound/vibrate';
import { Flights } from '../kit/flights';
import { Particles } from '../kit/particles';
import { keptStock } from '../kit/tools';
import type { GameController } from '../session/GameController';
import type { BubbleLevel } from './level';
import { type Body, Pile, type Point } from './pile';
import * as rules from './rules';

interface KeptState extends rules.SortState {
  /** Bubbles that the player was shown to belong together. */
  readonly revealed: readonly number[];
}

/** A bubble as it is seen: words that are still on their way to it aren't in it yet. */
export interface Bubble {
  readonly body: Body;
  readonly words: rules.Words;
}

export type Look = 'single' | 'growing' | 'almost' | 'full' | 'revealed' | 'magnet' | 'wrong';

/** Units of the design frame that a finger may wander during a tap. */
const tapLength = 18;
const reach = 6;
const reachOfSelected = 14;
/** How deep a bubble has to be pushed into another, as a part of the smallest one's radius. */
const leastOverlap = 0.06;

const frameTime = 1000 / 60;
const longestFrame = 50;
const mostStepsAtOnce = 4;
const stepsToRest = 1500;

const wrongTime = 480;
/** The full bubble says what it is. */
const praiseTime = 620;
const burstTime = 420;
const lastLookTime = 900;
const magnetTime = 520;
const magnetGap = 180;

const sparkColours = ['#fff', '#8fe0ff', '#ffd667'];

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

export class WordBubbleSortRound {
  readonly state;
  readonly pile: Pile;
  readonly bubbles = signal<readonly Bubble[]>([]);
  /** Grows whenever bubbles have moved. */
  readonly frame = signal(0);
  readonly selected = signal<number | undefined>(undefined);
  readonly held = signal<number | undefined>(undefined);
  /** The size of the design frame's unit on the board, in pixels. */
  readonly unit = signal(1);
  /** The one that took in others last. */
  readonly lastGrown = signal<number | undefined>(undefined);
  /** Where the held bubble would go. */
  readonly hovered = signal<number | undefined>(undefined);
  readonly wrong = signal<readonly number[]>([]);
  readonly magnetic = signal<readonly number[]>([]);
  readonly done = computed(() => this.state.value.done);

  readonly magnets;
  readonly reveals;
  readonly extraBubbles;
  /** Some words come later. */
  readonly hasQueue: boolean;
  readonly sparks: Particles;
  readonly flights: Flights;
  /** For who wants less motion, bubbles lie where they would come to rest. */
  isStill = false;

  private isRunning = false;
  private isPulling = false;
  private finger: Point = { x: 0, y: 0 };
  private home: Point = { x: 0, y: 0 };
  private wayOfFinger = 0;
  private helpedCategory: number | undefined;
  /** Categories in a row without a mistake. */
  private run = 0;

  constructor(
    private readonly session: GameController,
    readonly level: BubbleLevel,
  ) {
    const start = rules.beginSorting(level);
    this.hasQueue = start.released < level.words.length;
    this.state = session.keep<KeptState>({ ...start, revealed: [] });
    this.magnets = keptStock(session, 'magnet');
    this.reveals = keptStock(session, 'reveal');
    this.extraBubbles = keptStock(session, 'addBubble');
    this.sparks = new Particles(session.roundScope);
    this.flights = new Flights(session.roundScope);
    this.pile = new Pile(createRandom((session.levelIndex + 1) * 7919 + 13), () => this.keepMoving());
    this.bringIn();
    for (const words of this.state.peek().bubbles)
      if (rules.isFull(level, words)) void this.finish(words[0]!);
  }

  get acceptsMoves(): boolean {
    return this.session.acceptsMoves && !this.isPulling;
  }

  /** Everything has come down, and nothing moves. */
  get isAtRest(): boolean {
    return !this.pile.isMoving;
  }

  resize(width: number, height: number, isTablet: boolean): void {
    this.pile.resize(height / width, isTablet);
    this.unit.value = width / this.pile.width;
    this.frame.value++;
  }

  // ---- What a bubble is

  textsOf({ words }: Bubble): string[] {
    return words.map(word => this.level.words[word]!.text);
  }

  categoryOf({ body }: Bubble) {
    return this.level.categories[rules.categoryOf(this.level, body.id)]!;
  }

  burstingOf(category: number): Bubble | undefined {
    return this.bubbles
      .peek()
      .find(({ body }) => body.isBursting && rules.categoryOf(this.level, body.id) === category);
  }

  lookOf(id: number): Look | undefined {
    const words = this.bubbles.value.find(({ body }) => body.id === id)?.words;
    if (!words) return undefined;
    if (this.wrong.value.includes(id)) return 'wrong';
    if (this.magnetic.value.includes(id)) return 'magnet';
    const missing = rules.sizeOf(this.level, rules.categoryOf(this.level, id)) - words.length;
    if (missing === 0) return 'full';
    if (this.state.value.revealed.includes(id)) return 'revealed';
    if (words.length === 1) return 'single';
    return missing === 1 ? 'almost' : 'growing';
  }

  private wordsIn(id: number): rules.Words | undefined {
    return this.state.peek().bubbles.find(([first]) => first === id);
  }

  /** Those that can be moved now. */
  private get free(): Body[] {
    return this.pile.bodies.filter(body => {
      const words = this.wordsIn(body.id);
      return words && body.hasEntered && !body.flight && !rules.isFull(this.level, words);
    });
  }

  private freeOf(category: number): Body[] {
    return this.free.filter(({ id }) => rules.categoryOf(this.level, id) === category);
  }

  // ---- The finger

  /** Answers false where there is no bubble. */
  grab(finger: Point): boolean {
    const body = this.bodyUnder(finger);
    if (!body) {
      this.selected.value = undefined;
      return false;
    }
    this.finger = finger;
    this.home = { x: body.x, y: body.y };
    this.wayOfFinger = 0;
    this.held.value = body.id;
    this.pile.hold(body, finger);
    this.session.playSound('tap');
    vibrate('selection');
    return true;
  }

  drag(finger: Point): void {
    this.wayOfFinger += distance(this.finger, finger);
    this.finger = finger;
    this.pile.drag(finger);
  }

  drop(finger: Point): void {
    const body = this.bodyOf(this.held.peek());
    this.release();
    if (!body) return;
    if (this.wayOfFinger < tapLength) {
      if (distance(finger, body) <= body.radius + reach) this.tap(body.id);
      return;
    }
    this.selected.value = undefined;
    const target = this.targetOf(body);
    if (target && !this.join(body.id, target.id)) this.pile.giveBack(body, this.home);
  }

  /** The bubble stays where it is. */
  release(): void {
    this.held.value = undefined;
    this.hovered.value = undefined;
    this.pile.letGo();
  }

  /** The first tap chooses a bubble, the second one another that belongs to it. */
  tap(id: number): void {
    if (!this.acceptsMoves || !this.free.some(body => body.id === id)) return;
    const first = this.selected.peek();
    this.selected.value = first === undefined ? id : undefined;
    if (first !== undefined && first !== id) this.join(first, id);
  }

  private bodyOf(id: number | undefined): Body | undefined {
    return this.pile.bodies.find(body => body.id === id);
  }

  private bodyUnder(finger: Point): Body | undefined {
    const { free } = this;
    const selected = free.find(({ id }) => id === this.selected.peek());
    if (selected && distance(selected, finger) <= selected.radius + reachOfSelected) return selected;
    return free
      .filter(body => distance(body, finger) <= body.radius + reach)
      .sort((a, b) => distance(a, finger) - distance(b, finger))[0];
  }

  private targetOf(body: Body): Body | undefined {
    const overlapWith = (other: Body) => body.radius + other.radius - distance(body, other);
    return this.free
      .filter(other => other !== body && overlapWith(other) >= leastOverlap * this.pile.baseRadius)
      .sort((a, b) => overlapWith(b) - overlapWith(a))[0];
  }

  // ---- Bubbles that meet

  /** Answers false where two don't belong together. */
  private join(first: number, second: number): boolean {
    const { level } = this;
    if (rules.categoryOf(level, first) !== rules.categoryOf(level, second)) {
      this.refuse(first, second);
      return false;
    }
    // The one that already gets another stays, else the larger one.
    const weight = (id: number) => (this.isAwaited(id) ? 1000 : 0) + this.wordsIn(id)!.length;
    if (weight(second) > weight(first)) this.fuse(first, second);
    else this.fuse(second, first);
    return true;
  }

  private isAwaited(id: number): boolean {
    return this.pile.bodies.some(({ flight }) => flight && 'id' in flight.to && flight.to.id === id);
  }

  private fuse(from: number, to: number): void {
    const { session, pile } = this;
    const state = this.state.peek();
    const revealed = state.revealed.filter(id => id !== from && id !== to);
    this.state.value = { ...state, ...rules.pour(state, this.wordsIn(from)!, this.wordsIn(to)!), revealed };
    session.playSound('moveUp');
    vibrate('selection');
    const giver = this.bodyOf(from)!;
    pile.fuse(giver, this.bodyOf(to)!, () => this.land(giver));
  }

  private land(giver: Body): void {
    const { session, pile, level } = this;
    // The one that it flew to may have gone on into another.
    const [id] = this.state.peek().bubbles.find(words => words.includes(giver.id))!;
    const taker = this.bodyOf(id)!;
    const brought = this.bubbles.peek().find(({ body }) => body === giver)!.words;
    taker.words += brought.length;
    pile.remove(giver);
    this.bubbles.value = this.bubbles
      .peek()
      .filter(({ body }) => body !== giver)
      .map(bubble =>
        bubble.body === taker ? { body: taker, words: [...bubble.words, ...brought] } : bubble,
      );
    this.lastGrown.value = taker.id;
    // Deeper with each word.
    session.playSound('plop', 2 - taker.words);
    if (taker.words === rules.sizeOf(level, rules.categoryOf(level, giver.id))) {
      void this.finish(taker.id);
      return;
    }
    // A full one has a name to read instead.
    this.splash(taker, 12);
    this.bringIn();
  }

  private refuse(first: number, second: number): void {
    const { session } = this;
    this.run = 0;
    this.wrong.value = [first, second];
    session.roundScope.after(wrongTime, () => {
      this.wrong.value = [];
    });
    session.addScore(session.worthOf(false));
    session.countWrong();
    session.playSound('wrong');
    vibrate('warning');
  }

  /** A full bubble says its name and bursts. */
  private async finish(id: number): Promise<void> {
    const { session, level } = this;
    session.playSound('correct');
    await session.roundScope.wait(praiseTime);
    const full = this.wordsIn(id)!;
    const body = this.bodyOf(id)!;
    body.isBursting = true;
    this.splash(body, 18 + 6 * this.run);
    session.playSound('pop', Math.min(this.run, 5));
    vibrate('success');
    this.run++;
    batch(() => {
      const state = this.state.peek();
      this.state.value = { ...state, ...rules.burst(level, state, full) };
      this.bubbles.value = this.bubbles.peek().map(bubble => (bubble.body === body ? { ...bubble } : bubble));
      session.addScore(session.rules.points);
      session.countCorrect();
      if (this.done.peek().length === level.categories.length) session.complete({}, this.celebrate());
    });
    await session.roundScope.wait(burstTime);
    this.pile.remove(body);
    this.pile.fit();
    this.bubbles.value = this.bubbles.peek().filter(bubble => bubble.body !== body);
    this.bringIn();
  }

  private async celebrate(): Promise<void> {
    await this.session.roundScope.wait(burstTime);
    this.session.playSound('complete');
    await this.session.roundScope.wait(lastLookTime);
  }

  /** Lets the words fall in whose turn it is. */
  private bringIn(): void {
    const state = this.state.peek();
    const next = { ...state, ...rules.release(this.level, state) };
    if (next.released > state.released) this.state.value = next;
    const known = new Set(this.pile.bodies.map(({ id }) => id));
    const fresh = next.bubbles.filter(([first]) => !known.has(first!));
    if (fresh.length === 0) return;
    const bodies = this.pile.drop(fresh.map(words => ({ id: words[0]!, words: words.length })));
    this.bubbles.value = [...this.bubbles.peek(), ...bodies.map((body, i) => ({ body, words: fresh[i]! }))];
    this.session.roundScope.after(0, () => this.session.playSound('appear'));
  }

  // ---- Help. Each answers false when there is nothing to do.

  /** Marks two that belong together. */
  reveal(): boolean {
    if (!this.acceptsMoves) return false;
    const state = this.state.peek();
    const hidden = (category: number) =>
      this.freeOf(category).filter(({ id }) => !state.revealed.includes(id));
    const open = rules
      .openCategories(this.level, state)
      .filter(category => hidden(category).length > 1)
      .sort((a, b) => hidden(a).length - hidden(b).length);
    const isStarted = (category: number) => hidden(category).length < this.freeOf(category).length;
    const category = open.find(one => one === this.helpedCategory) ?? open.find(isStarted) ?? open[0];
    if (category === undefined) return this.refuseHelp();
    const shown = hidden(category).slice(0, 2);
    this.help('click_reveal', category);
    this.state.value = { ...state, revealed: [...state.revealed, ...shown.map(({ id }) => id)] };
    return true;
  }

  /** Pulls the bubbles of one category together. */
  pull(): boolean {
    if (!this.acceptsMoves) return false;
    const open = rules
      .openCategories(this.level, this.state.peek())
      .filter(category => this.freeOf(category).length > 1)
      .sort((a, b) => this.freeOf(a).length - this.freeOf(b).length);
    const category = open.find(one => one === this.helpedCategory) ?? open[0];
    if (category === undefined) return this.refuseHelp();
    this.help('click_magnet', category);
    void this.pullTogether(this.freeOf(category).sort((a, b) => b.words - a.words));
    return true;
  }

  private async pullTogether([first, ...others]: readonly Body[]): Promise<void> {
    const { roundScope } = this.session;
    this.isPulling = true;
    this.magnetic.value = [first!, ...others].map(({ id }) => id);
    await roundScope.wait(magnetTime);
    for (const { id } of others) {
      this.fuse(id, first!.id);
      await roundScope.wait(magnetGap);
    }
    this.magnetic.value = [];
    this.isPulling = false;
  }

  /** Two words that would come later come now. */
  addBubbles(): boolean {
    if (!this.acceptsMoves) return false;
    const state = this.state.peek();
    const next = { ...state, ...rules.appear(this.level, state, 2) };
    if (next.released === state.released) return this.refuseHelp();
    this.help('click_add_bubble');
    this.state.value = next;
    this.bringIn();
    return true;
  }

  private help(event: 'click_reveal' | 'click_magnet' | 'click_add_bubble', category?: number): void {
    const { game, levelIndex } = this.session;
    this.helpedCategory = category ?? this.helpedCategory;
    this.selected.value = undefined;
    this.release();
    logAnalyticsEvent(event, { game, level: String(levelIndex + 1) });
    this.session.playSound('hint');
    vibrate('light');
  }

  private refuseHelp(): boolean {
    showSnackBar(t('wordBubbleSortNoBubblesSnackBar'), 'top');
    return false;
  }

  // ---- What moves

  private splash({ x, y }: Point, count: number): void {
    const { width, height } = this.pile;
    const place = { x: x / width, y: y / height };
    this.sparks.burst({
      ...place,
      colours: sparkColours,
      count,
      speed: 190,
      gravity: -90,
      size: 7,
      lifeMs: 900,
    });
  }

  /** Goes on until everything lies still. */
  private keepMoving(): void {
    if (this.isRunning) return;
    this.isRunning = true;
    let time = 0;
    this.session.roundScope.frames(elapsed => {
      time += Math.min(elapsed, longestFrame);
      const held = this.bodyOf(this.held.peek());
      const steps =
        this.isStill && !held ? stepsToRest : Math.min(mostStepsAtOnce, Math.round(time / frameTime));
      for (let i = 0; i < steps && this.pile.isMoving; i++) this.pile.step();
      time = this.isStill ? 0 : time - steps * frameTime;
      this.frame.value++;
      if (held) this.hovered.value = this.targetOf(held)?.id;
      this.isRunning = this.pile.isMoving;
      return this.isRunning;
    });
  }
}
