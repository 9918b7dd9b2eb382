import { Arm, Hand } from './Arm';
import { asleep, awake, bead, type Point, skinShade } from './body';
import { costumeFor, type VimzoCostume } from './costumes';
import { Bead, CrownShape, Face } from './Head';
import { poses, type VimzoPose } from './poses';
import { Dream, Thought } from './puffs';
import css from './Vimzo.module.css';

interface Props {
  pose?: VimzoPose;
  costume?: VimzoCostume;
  /** Width and height in units of the design frame. */
  size: number;
  /** Without the small idle movements, for places where many stand together. */
  calm?: boolean;
  class?: string;
}

const leftShoulder: Point = [42, 148];
const rightShoulder: Point = [158, 148];

/** The mascot: a little living crown whose three beads hop when it is happy. */
export function Vimzo({ pose = 'stand', costume, size, calm, class: extra = '' }: Props) {
  const { eyes, mouth, look, left, right } = poses[pose];
  const worn = costume ? costumeFor(costume) : {};
  /* Hats are cut for the crown as it stands. */
  const crown = pose === 'sleep' && !costume ? asleep : awake;
  const length = `calc(${size} * var(--u))`;
  return (
    <svg
      viewBox="0 0 200 200"
      class={`${css.vimzo} ${css[pose] ?? ''} ${calm ? '' : css.lively} ${extra}`}
      style={{ width: length, height: length }}
      aria-hidden="true"
    >
      {worn && (
        <g class={css.figure}>
          {worn.back?.()}
          <g class={css.leftArm}>
            <Arm shoulder={leftShoulder} arm={left} sleeve={worn.sleeves} />
          </g>
          <g class={css.rightArm}>
            <Arm shoulder={rightShoulder} arm={right} sleeve={worn.sleeves} />
          </g>
          <path
            d="M60 186a17 10 0 0 1 34 0 17 9 0 0 1-34 0zM106 186a17 10 0 0 1 34 0 17 9 0 0 1-34 0z"
            fill={worn.shoes ?? skinShade}
          />
          <CrownShape crown={crown} />
          {worn.coat?.()}
          {worn.hat?.()}
          {crown.beads.map((place, i) => {
            const [x, y] = (i === 1 && worn.middleBead) || place;
            return (
              <g class={css.bead} style={{ '--place': i }}>
                <Bead x={x} y={y} fill={worn.beads ?? bead} />
              </g>
            );
          })}
          <g transform={`translate(${look.join(' ')})`}>
            <Face eyes={eyes} mouth={mouth} />
          </g>
          {right.front && <Hand at={right.hand} />}
          {worn.held && (
            <g class={css.leftArm}>
              <g transform={`translate(${left.hand.join(' ')})`}>{worn.held()}</g>
              <Hand at={left.hand} />
            </g>
          )}
        </g>
      )}
      {pose === 'think' && <Thought />}
      {pose === 'sleep' && <Dream />}
    </svg>
  );
}
