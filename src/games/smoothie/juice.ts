import { glass } from './layout';

// A drink being made, from 0 to 1. Measures are those of a tube.
const { width, height } = glass;
const empty = 0.92 * height;
const brim = 18;
const wall = 3.5;
/** From here on the juice comes to rest. */
const calming = 0.7125;
const waveHeight = 0.028 * height;

const clamp = (value: number) => Math.min(1, Math.max(0, value));

export const fillAt = (time: number): number => clamp((time - 0.05) / 0.78);
export const surfaceAt = (fill: number): number => empty + (brim - empty) * fill;

const bubbles = Array.from({ length: 7 }, (_, i) => ({
  x: 14 + ((i * 23) % 37),
  size: 1.6 + ((i * 5) % 4) * 0.8,
  start: (i * 0.29) % 1,
  speed: 0.9 + (i % 3) * 0.35,
}));

/** Four drops that jump when the fruits plunge in: when each is seen, where it flies and how large it is. */
const drops = [
  { from: 0.11, to: 0.31, x: -0.1, flight: 0.42, size: 3.4 },
  { from: 0.13, to: 0.33, x: 0.12, flight: -0.4, size: 2.8 },
  { from: 0.17, to: 0.37, x: -0.02, flight: -0.3, size: 2.4 },
  { from: 0.2, to: 0.42, x: 0.08, flight: 0.28, size: 4 },
];

/** Paints the drink of one tube, whose top left corner is the pen's origin. */
export function paintJuice(pen: CanvasRenderingContext2D, colour: string, time: number): void {
  const fill = fillAt(time);
  if (fill === 0) return;
  const rest = clamp((time - calming) / (1 - calming));
  const turn = Math.min(time, calming) + (1 - calming) * (rest - rest ** 2 / 2);
  const phase = turn * 2 * Math.PI * 2.5;
  const surface = surfaceAt(fill);

  pen.save();
  pen.beginPath();
  pen.roundRect(wall, wall, width - 2 * wall, height - 2 * wall, [4, 4, 28, 28]);
  pen.clip();
  pen.fillStyle = darker(colour, 0.6);
  wave(pen, surfaceAt(fillAt(Math.min(time, calming))) - 1.5 * waveHeight, phase, waveHeight);
  pen.fillStyle = colour;
  for (const drop of drops) paintDrop(pen, drop, surface, time);
  wave(pen, surface, phase + Math.PI, waveHeight * (1 - rest));
  pen.fillStyle = 'rgb(255 255 255 / 40%)';
  for (const { x, size, start, speed } of bubbles) {
    const risen = (start + turn * speed) % 1;
    disc(pen, x, height - 10 - risen * (height - 16 - surface), size);
  }
  const shine = height - 60 - surface;
  if (shine > 20) {
    pen.beginPath();
    pen.roundRect(8, surface + 10, 4, shine, 2);
    pen.fill();
  }
  pen.restore();
}

/** Fills everything below a line that swings around `level`. */
function wave(pen: CanvasRenderingContext2D, level: number, phase: number, swing: number): void {
  const steps = 24;
  pen.beginPath();
  for (let i = 0; i <= steps; i++)
    pen.lineTo((width * i) / steps, level + swing * Math.sin(phase + (2 * Math.PI * 0.7 * i) / steps));
  pen.lineTo(width, height);
  pen.lineTo(0, height);
  pen.fill();
}

function paintDrop(
  pen: CanvasRenderingContext2D,
  { from, to, x, flight, size }: (typeof drops)[number],
  surface: number,
  time: number,
): void {
  const part = (time - from) / (to - from);
  if (part <= 0 || part >= 1) return;
  disc(pen, width * (0.5 + x + flight * part), surface - 34 * 4 * part * (1 - part), size);
}

function disc(pen: CanvasRenderingContext2D, x: number, y: number, radius: number): void {
  pen.beginPath();
  pen.arc(x, y, radius, 0, 2 * Math.PI);
  pen.fill();
}

function darker(colour: string, opacity: number): string {
  const parts = colour.match(/[\da-f]{2}/g)!.map(part => Math.round(Number.parseInt(part, 16) * 0.58));
  return `rgb(${parts.join(' ')} / ${opacity})`;
}
