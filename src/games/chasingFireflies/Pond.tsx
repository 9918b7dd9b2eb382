import css from './Pond.module.css';
import type { ChasingFirefliesRound } from './round';
import { gap, placeOf, threadThrough } from './thread';

const radius = 0.45;

/** A lily pad with its notch at an angle, in degrees. */
function padAt(x: number, y: number, turn: number): string {
  const edge = (angle: number) => {
    const radians = ((turn + angle) * Math.PI) / 180;
    return `${(x + radius * Math.cos(radians)).toFixed(3)} ${(y + radius * Math.sin(radians)).toFixed(3)}`;
  };
  return `M${x} ${y}L${edge(16)}A${radius} ${radius} 0 1 1 ${edge(-16)}z`;
}

const veinsAt = (x: number, y: number, turn: number) =>
  [60, 110, 180, 250, 300]
    .map(angle => {
      const radians = ((turn + angle) * Math.PI) / 180;
      const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
      return `M${x + 0.2 * cos} ${y + 0.2 * sin}L${x + 0.38 * cos} ${y + 0.38 * sin}`;
    })
    .join('');

/** Still water. Each firefly sleeps on a lily pad, and a thread of light joins those that were found. */
export function Pond({ round }: { round: ChasingFirefliesRound }) {
  const { level } = round;
  const { width, height } = level;
  const cells = Array.from({ length: width * height }, (_, cell) => cell);
  const draw = (part: typeof padAt, drawn: readonly number[]) =>
    drawn.map(cell => part(...placeOf(level, cell), 40 + ((cell * 77) % 100))).join('');
  const afloat = cells.filter(cell => round.lookOf(cell) !== 'wrong');
  const found = round.found.value;
  return (
    <>
      <Water class={css.around} />
      <svg
        viewBox={`0 0 ${width + (width - 1) * gap} ${height + (height - 1) * gap}`}
        class={css.pads}
        aria-hidden="true"
      >
        <path d={draw(padAt, afloat)} class={css.lip} transform="translate(0 .05)" />
        <path d={draw(padAt, afloat)} class={css.pad} />
        <path
          d={draw(
            padAt,
            afloat.filter(cell => round.isGlowing(cell)),
          )}
          class={css.bright}
        />
        <path d={draw(veinsAt, afloat)} class={css.veins} />
        {found.length > 1 && (
          <g class={css.thread} data-solved={found.length === level.filledTiles.length}>
            <Thread d={threadThrough(level, found)} />
          </g>
        )}
      </svg>
    </>
  );
}

/** From its far shore to the foot of the screen, and on to both sides. */
export const Water = ({ class: extra = '' }) => <div class={`${css.water} ${extra}`} aria-hidden="true" />;

export const Thread = ({ d }: { d: string }) => (
  <>
    <path d={d} pathLength="1" class={css.halo} />
    <path d={d} pathLength="1" class={css.light} />
  </>
);
