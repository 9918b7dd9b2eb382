/* Lines on a grid of 24 units, drawn 2 units thick with round ends. */

const ring = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

const box = (x: number, y: number, w: number, h: number, r: number) => {
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return `M${x + r} ${y}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}z`;
};

const dot = (x: number, y: number) => `M${x} ${y}h.01`;

const circle = ring(12, 12, 9);
const heart = 'M12 20.2l-7.3-7.3a4.8 4.8 0 0 1 6.8-6.8l.5.5.5-.5a4.8 4.8 0 0 1 6.8 6.8z';
const speaker = 'M4 9.5v5h3.2l5.3 4.2V5.3L7.2 9.5z';
const tick = `${circle}M8 12.3l2.8 2.8 5.2-5.4`;

/** Three rising bars, the first ones full. */
const bars = (full: number) =>
  [7, 11, 15]
    .map((height, i) => {
      const [x, top] = [3 + 7 * i, 20 - height];
      return box(x, top, 4, height, 1.2) + (i < full ? `M${x + 2} ${top + 1}v${height - 2}` : '');
    })
    .join('');

const lines = {
  difficultyEasy: bars(1),
  difficultyMedium: bars(2),
  difficultyHard: bars(3),
  today: `${box(4, 5, 16, 15.5, 3)}M8 3v4M16 3v4M8.7 13.6l2.3 2.3 4.3-4.4`,
  home: 'M4 11.2l6.7-6a2 2 0 0 1 2.6 0l6.7 6V18a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 18zM9.5 20.5v-4a2.5 2.5 0 0 1 5 0v4',
  games: `M8 6.5h8a5 5 0 0 1 4.9 4.2l.8 4.6a2.7 2.7 0 0 1-4.8 2.1L15 15H9l-1.9 2.4a2.7 2.7 0 0 1-4.8-2.1l.8-4.6A5 5 0 0 1 8 6.5zM8.3 9v3.4M6.6 10.7H10${dot(14.4, 11.9)}${dot(17, 9.7)}`,
  tests: `M8.5 5H7.5a2.5 2.5 0 0 0-2.5 2.5v10.5a2.5 2.5 0 0 0 2.5 2.5h9a2.5 2.5 0 0 0 2.5-2.5V7.5a2.5 2.5 0 0 0-2.5-2.5h-1${box(8.5, 3, 7, 4, 1.5)}M9 11.8h6M9 15.8h3.5`,
  progress: 'M4 4v13.5a3 3 0 0 0 3 3h13.5M8.5 14.5l3.5-4.3 3.3 2.6L20 7',
  leaderboard:
    'M7 4h10v5.5a5 5 0 0 1-10 0zM7 5.5H3.8v.7A3.8 3.8 0 0 0 7.5 10.5M17 5.5h3.2v.7a3.8 3.8 0 0 1-3.7 4.3M12 14.5v6M8.3 20.5h7.4',

  close: 'M6 6l12 12M18 6L6 18',
  back: 'M15 5l-7 7 7 7',
  down: 'M5 9l7 7 7-7',
  next: 'M9 5l7 7-7 7',
  expand: 'M6 9l6 6 6-6',
  check: 'M5 12.8l4.6 4.6L19 7.2',
  lock: `${box(5, 10.5, 14, 10, 3)}M8 10.5V8a4 4 0 0 1 8 0v2.5M12 14.5v2`,
  info: `${circle}M12 11.3v5${dot(12, 7.8)}`,
  warning: `M10.2 4.7L3.2 17a2 2 0 0 0 1.8 3h14a2 2 0 0 0 1.8-3l-7-12.3a2 2 0 0 0-3.6 0zM12 9.5v4${dot(12, 16.7)}`,
  success: tick,
  settings: `M10.2 5.3l.3-2.3l3 0l.3 2.3l1.6 .7l1.9-1.4l2.1 2.1l-1.4 1.9l.7 1.6l2.3 .3l0 3l-2.3 .3l-.7 1.6l1.4 1.9l-2.1 2.1l-1.9-1.4l-1.6 .7l-.3 2.3l-3 0l-.3-2.3l-1.6-.7l-1.9 1.4l-2.1-2.1l1.4-1.9l-.7-1.6l-2.3-.3l0-3l2.3-.3l.7-1.6l-1.4-1.9l2.1-2.1l1.9 1.4z${ring(12, 12, 2.7)}`,
  sort: 'M7 5v14M3.5 15.5L7 19l3.5-3.5M14 6h6.5M14 12h4.5M14 18h2.5',
  edit: 'M4 20l.9-4.6L15.6 4.7a2 2 0 0 1 2.8 0l.9.9a2 2 0 0 1 0 2.8L8.6 19.1zM13.3 7l3.7 3.7',
  share: 'M12 15V3.5M7.8 7.7L12 3.5l4.2 4.2M5 12v6a2.5 2.5 0 0 0 2.5 2.5h9A2.5 2.5 0 0 0 19 18v-6',
  mail: `${box(3, 5, 18, 14, 3)}M4 8l6.8 4.9a2 2 0 0 0 2.4 0L20 8`,
  globe: `${circle}M3 12h18M12 3c2.6 2.6 3.7 5.6 3.7 9s-1.1 6.4-3.7 9c-2.6-2.6-3.7-5.6-3.7-9s1.1-6.4 3.7-9z`,
  link: 'M10 14a4 4 0 0 0 5.7 0l3.2-3.2a4 4 0 0 0-5.7-5.7l-1.2 1.2M14 10a4 4 0 0 0-5.7 0l-3.2 3.2a4 4 0 0 0 5.7 5.7l1.2-1.2',
  camera: `M4 9a2.5 2.5 0 0 1 2.5-2.5H8l1.4-2h5.2l1.4 2h1.5A2.5 2.5 0 0 1 20 9v7.5a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 16.5z${ring(12, 12.7, 3.2)}`,
  music: `${ring(7.2, 17.3, 2.7)}${ring(16.8, 15.3, 2.7)}M9.9 17.3V6.2l9.6-2v11.1`,
  star: 'M10.9 4.1a1.2 1.2 0 0 1 2.2 0l1.9 4.2 4.6.5a1.2 1.2 0 0 1 .7 2.1l-3.4 3.1.9 4.5a1.2 1.2 0 0 1-1.8 1.3l-4-2.3-4 2.3a1.2 1.2 0 0 1-1.8-1.3l.9-4.5-3.4-3.1a1.2 1.2 0 0 1 .7-2.1l4.6-.5z',
  heart,
  cake: 'M4.5 20.5h15M6 20.5v-6a2.5 2.5 0 0 1 2.5-2.5h7a2.5 2.5 0 0 1 2.5 2.5v6M6 16.5q2 1.8 4 0t4 0 4 0M12 12V8.5M12 4.5v.01',
  person: `${ring(12, 8, 4)}M4.5 20.5a7.5 7.5 0 0 1 15 0`,
  female: `${ring(12, 8.8, 5)}M12 13.8v7M9 17.8h6`,
  male: `${ring(10, 14, 5.5)}M14 10l6-6M14.5 4H20v5.5`,
  nonBinary: `${ring(12, 15.5, 5)}M12 10.5V3M9 5l6 3.4M15 5L9 8.4`,
  leaf: 'M5 19c0-9 5-14 14-14 0 9-5 14-14 14zM5 19l7-7',

  restart: 'M4.5 12a7.5 7.5 0 1 0 2.3-5.4L4 9.3M4 4.3v5h5',
  soundOn: `${speaker}M16 9.2a4 4 0 0 1 0 5.6M18.6 6.4a8 8 0 0 1 0 11.2`,
  soundOff: `${speaker}M16.5 9.7l4.6 4.6M21.1 9.7l-4.6 4.6`,
  howTo: `${circle}M9.4 9.5a2.7 2.7 0 1 1 4 2.4c-.9.5-1.4 1-1.4 1.9${dot(12, 16.7)}`,
  leave: 'M13.5 4H7.5A2.5 2.5 0 0 0 5 6.5v11A2.5 2.5 0 0 0 7.5 20h6M10.5 12h10M17 8.3l3.7 3.7-3.7 3.7',

  undo: 'M8 4.5L3.8 8.7 8 12.9M4 8.7h10.2a5.3 5.3 0 0 1 0 10.6H8',
  erase:
    'M8.7 19.5l-4.5-4.5a2 2 0 0 1 0-2.8l7.9-7.9a2 2 0 0 1 2.8 0l4.8 4.8a2 2 0 0 1 0 2.8l-7.6 7.6zM8.7 19.5H20M8.3 8.2l7.5 7.5',
  notes:
    'M13.5 3.5H8A2.5 2.5 0 0 0 5.5 6v12A2.5 2.5 0 0 0 8 20.5h8a2.5 2.5 0 0 0 2.5-2.5V8.5zM13.5 3.5v5h5M9 12.7h6M9 16.4h3.5',
  hint: 'M9.3 17c0-2.2-3.3-3.3-3.3-7.3a6 6 0 0 1 12 0c0 4-3.3 5.1-3.3 7.3zM10 20.5h4',
  magnet: 'M5 4h4v8.5a3 3 0 0 0 6 0V4h4v8.5a7 7 0 0 1-14 0zM5 8.5h4M15 8.5h4',
  addBubble: `${ring(10.7, 13.3, 7.7)}${ring(19, 5, 1.8)}M10.7 10v6.6M7.4 13.3H14`,
  addTube: 'M3.5 4h10M5 4v13.3a3.5 3.5 0 0 0 7 0V4M18 9.5v7M14.5 13h7',
  reveal: `M3.2 13a2 2 0 0 1 0-2C5.3 7.6 8.4 5.5 12 5.5s6.7 2.1 8.8 5.5a2 2 0 0 1 0 2c-2.1 3.4-5.2 5.5-8.8 5.5S5.3 16.4 3.2 13z${ring(12, 12, 2.7)}`,
  skip: 'M5 6.8v10.4a1 1 0 0 0 1.6.8l7.4-5.2a1 1 0 0 0 0-1.6L6.6 6A1 1 0 0 0 5 6.8zM18.5 5.8v12.4',
  showAgain: `M19.8 9.5A8.2 8.2 0 0 0 4.5 8.7M4.2 14.5a8.2 8.2 0 0 0 15.3.8M20 4.5v5h-5M4 19.5v-5h5${ring(12, 12, 1)}`,
  clear:
    'M4.5 7h15M9 7V5.5a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2V7M6.5 7l.8 11.2a2.5 2.5 0 0 0 2.5 2.3h4.4a2.5 2.5 0 0 0 2.5-2.3L17.5 7M10.3 11v5.5M13.7 11v5.5',
  gridScale:
    'M9 4H6a2 2 0 0 0-2 2v3M15 4h3a2 2 0 0 1 2 2v3M9 20H6a2 2 0 0 1-2-2v-3M15 20h3a2 2 0 0 0 2-2v-3M9 12h6M12 9v6',

  lifeEmpty: heart,
  timeout:
    'M6 3.5h12M6 20.5h12M7.5 3.5v3c0 2.8 4.5 3.3 4.5 5.5s-4.5 2.7-4.5 5.5v3M16.5 3.5v3c0 2.8-4.5 3.3-4.5 5.5s4.5 2.7 4.5 5.5v3',
  outOfLives: `${heart}M12 6.6L9.8 10l3.9 2.3-2.2 3.2`,
  correct: tick,
  wrong: `${circle}M8.8 8.8l6.4 6.4M15.2 8.8l-6.4 6.4`,

  clock: `${circle}M12 7v5l3.3 2.3`,
  sparkle:
    'M11 4.5c.7 4.6 3 6.9 7.5 7.5-4.5.7-6.8 3-7.5 7.5-.7-4.5-3-6.8-7.5-7.5 4.5-.6 6.8-2.9 7.5-7.5zM19 3v4M17 5h4',
  equal: 'M5 9h14M5 15h14',
  plus: 'M12 5v14M5 12h14',
  minus: 'M5 12h14',
  arrowLeft: 'M20 12H4.5M11 5.5L4.5 12l6.5 6.5',
  arrowRight: 'M4 12h15.5M13 5.5l6.5 6.5-6.5 6.5',
  arrowUp: 'M12 20V4.5M5.5 11L12 4.5l6.5 6.5',
  arrowDown: 'M12 4v15.5M5.5 13l6.5 6.5 6.5-6.5',
  map: 'M9 4.5L4 6.5v13l5-2 6 2 5-2v-13l-5 2zM9 4.5v13M15 6.5v13',
  swap: 'M4.5 12a7.5 7.5 0 0 1 13-5.2L20 9.3M20 4.3v5h-5M19.5 12a7.5 7.5 0 0 1-13 5.2L4 14.7M4 19.7v-5h5',
  search: `${ring(10.5, 10.5, 6.5)}M15.3 15.3l5.2 5.2`,
  chest: `M4 11V9a4 4 0 0 1 4-4h8a4 4 0 0 1 4 4v8.5a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zM4 11.5h5.5M14.5 11.5H20${box(9.5, 9.5, 5, 4.5, 1.5)}`,
  coin: `${circle}M8.7 9l3.3 6.5L15.3 9`,
  bell: 'M6 11a6 6 0 0 1 12 0c0 3 .7 4.3 1.6 5.3a.7.7 0 0 1-.6 1.2H5a.7.7 0 0 1-.6-1.2C5.3 15.3 6 14 6 11zM10 20.5h4',
  offline: 'M9.7 5.6A6 6 0 0 1 18 10.5a4 4 0 0 1 2.4 6.3M16 18.5H7.5a4.5 4.5 0 0 1-1-8.9M4 4l16 16',
  update: 'M12 4v11M7.3 10.5L12 15.2l4.7-4.7M5 20h14',
};

/* These are filled as well, which makes their lines heavy. */
const solids = {
  pause: `${box(6.8, 6, 2, 12, 0.8)}${box(15.2, 6, 2, 12, 0.8)}`,
  continue: 'M8.5 6.5v11a.7.7 0 0 0 1 .6l8.8-5.5a.7.7 0 0 0 0-1.2L9.5 5.9a.7.7 0 0 0-1 .6z',
  lifeFull: heart,
};

export type IconName = keyof typeof lines | keyof typeof solids;

export const iconPaths: Record<IconName, string> = { ...lines, ...solids };
export const isSolid = (name: IconName): boolean => name in solids;
