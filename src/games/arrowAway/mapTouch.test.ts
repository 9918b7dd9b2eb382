import { expect, it } from 'vitest';
import { Scope } from '../../base/scope';
import type { Point } from '../levels/cells';
import { followMapTouches } from './mapTouch';

type Touch = readonly [type: 'down' | 'move' | 'up' | 'cancel', finger: number, x: number, time: number];

const cases: readonly [what: string, touches: readonly Touch[], outcome: string][] = [
  [
    'a tap that slips a little',
    [
      ['down', 1, 100, 0],
      ['move', 1, 108, 40],
      ['up', 1, 108, 80],
    ],
    'tap 100',
  ],
  [
    'a finger that moves the map, which never jumps, and lets go at rest',
    [
      ['down', 1, 100, 0],
      ['move', 1, 112, 20],
      ['move', 1, 132, 40],
      ['up', 1, 132, 400],
    ],
    'move 20, release 0',
  ],
  [
    'a flick',
    [
      ['down', 1, 100, 0],
      ['move', 1, 112, 20],
      ['move', 1, 130, 40],
      ['up', 1, 130, 50],
    ],
    'move 18, release 200',
  ],
  [
    'two thumbs that tap at once',
    [
      ['down', 1, 50, 0],
      ['down', 2, 200, 30],
      ['up', 1, 50, 90],
      ['up', 2, 200, 120],
    ],
    'tap 50, tap 200',
  ],
  [
    'a thumb that rests while the other taps',
    [
      ['down', 1, 50, 0],
      ['down', 2, 200, 900],
      ['up', 2, 200, 960],
      ['up', 1, 50, 2000],
    ],
    'tap 200',
  ],
  [
    'a pinch, of which one finger goes on moving',
    [
      ['down', 1, 100, 0],
      ['down', 2, 200, 0],
      ['move', 2, 220, 20],
      ['move', 2, 340, 40],
      ['up', 1, 100, 60],
      ['move', 2, 350, 80],
      ['up', 2, 350, 500],
    ],
    'move 60, zoom 2 at 220, move 10, release 0',
  ],
  [
    'a touch that the system takes away',
    [
      ['down', 1, 100, 0],
      ['cancel', 1, 100, 20],
      ['up', 1, 100, 30],
    ],
    '',
  ],
];

it.each(cases)('%s', (_, touches, outcome) => {
  const log: string[] = [];
  const element = Object.assign(new EventTarget(), {
    getBoundingClientRect: () => ({ left: 0, top: 0 }),
    setPointerCapture: () => {},
  });
  followMapTouches(new Scope(), element as unknown as HTMLElement, {
    touch: () => true,
    tap: ({ x }: Point) => log.push(`tap ${x}`),
    moveBy: ({ x }) => log.push(`move ${x}`),
    zoom: ({ x }, factor) => log.push(`zoom ${factor} at ${x}`),
    release: ({ x }) => log.push(`release ${x}`),
  });
  for (const [type, pointerId, clientX, timeStamp] of touches) {
    const event = new Event(`pointer${type}`);
    for (const [name, value] of Object.entries({ pointerId, clientX, clientY: 0, timeStamp, button: 0 }))
      Object.defineProperty(event, name, { value });
    element.dispatchEvent(event);
  }
  expect(log.join(', ')).toBe(outcome);
});
