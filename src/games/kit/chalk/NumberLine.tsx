import { Chalk } from './Chalk';
import { ChalkLine } from './ChalkLine';
import { right, wrong } from './colors';
import type { Way } from './hops';

interface Props {
  way: Way;
  /** Where the player thought it would end. */
  thought?: number | undefined;
}

/** 315 units wide and 110 high, with its line at 70. */
const line = 70;
const from = 34;
const length = 247;
/** Numbers closer than this would touch. */
const apart = 30;
const weight = 2.6;

/** The way of a sum, hop by hop, and where it doesn't lead. */
export function NumberLine({ way: { stops, counted }, thought }: Props) {
  const ends = thought === undefined ? stops : [...stops, thought];
  const low = Math.min(...ends);
  const high = Math.max(...ends);
  const place = (value: number) => from + ((value - low) / (high - low)) * length;
  const goal = stops.at(-1)!;
  const beat = Math.min(300, 900 / (stops.length - 1));
  const arrival = 400 + beat * (stops.length - 1);
  const isFar = (value: number, others: readonly number[]) =>
    others.every(other => Math.abs(place(other) - place(value)) > apart);
  const told = [goal];
  for (const stop of stops) if (isFar(stop, told)) told.push(stop);
  const middles = stops.slice(1).map((stop, i) => (place(stops[i]!) + place(stop)) / 2);
  return (
    <>
      <Chalk d={`M12 ${line}Q157 ${line - 2} 303 ${line + 1}`} at={150} weight={weight} />
      {stops.slice(1).map((stop, i) => {
        const [start, end] = [place(stops[i]!), place(stop)];
        const middle = middles[i]!;
        const hasRoom = middles.every(other => other === middle || Math.abs(other - middle) > apart);
        const rise = Math.min(40, 14 + Math.abs(end - start) * 0.28);
        const step = stop - stops[i]!;
        const text = counted ? String(stop / counted) : `${step < 0 ? '-' : '+'} ${Math.abs(step)}`;
        const at = 400 + beat * i;
        return (
          <>
            <Chalk
              d={`M${start} ${line - 4}Q${middle} ${line - 4 - rise * 1.7} ${end} ${line - 4}`}
              at={at}
              weight={weight * 0.85}
            />
            {hasRoom && <ChalkLine text={text} x={middle} y={line - 16 - rise * 0.85} height={10} at={at} />}
          </>
        );
      })}
      {stops.map(stop => (
        <Chalk d={`M${place(stop)} ${line - 5}V${line + 5}`} at={250} weight={weight} />
      ))}
      {told.map(stop => (
        <ChalkLine
          text={String(stop)}
          x={place(stop)}
          y={line + 21}
          height={13}
          color={stop === goal ? right : undefined}
          at={stop === goal ? arrival : 250}
        />
      ))}
      {thought !== undefined && (
        <>
          <Chalk
            d={`M${place(thought) - 5} ${line - 5}l10 10m0-10l-10 10`}
            color={wrong}
            at={arrival + 100}
            weight={weight}
          />
          {isFar(thought, told) && (
            <ChalkLine
              text={String(thought)}
              x={place(thought)}
              y={line + 21}
              height={13}
              color={wrong}
              at={arrival + 100}
            />
          )}
        </>
      )}
    </>
  );
}
