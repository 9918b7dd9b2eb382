import { type Crown, ink, skin as ownSkin, type Skin } from './body';
import type { Eyes, Mouth } from './poses';
import css from './Vimzo.module.css';

export function CrownShape({ crown, skin = ownSkin }: { crown: Crown; skin?: Skin }) {
  const [color, shade] = skin;
  return (
    <>
      <path d={crown.outline} fill={color} />
      <path d={crown.rim} fill={shade} />
    </>
  );
}

export function Bead({ x, y, fill }: { x: number; y: number; fill: string }) {
  return (
    <g transform={`translate(${x} ${y})`}>
      <circle r="15.5" fill={fill} />
      <path d="M12.7-8.9A15.5 15.5 0 0 1-8.9 12.7 19.5 19.5 0 0 0 12.7-8.9z" fill={ink} opacity=".22" />
      <path
        d="M-9-3.5a9.5 9.5 0 0 1 4-5"
        fill="none"
        stroke="#fff"
        stroke-width="3"
        stroke-linecap="round"
        opacity=".55"
      />
    </g>
  );
}

const line = { fill: 'none', stroke: ink, 'stroke-width': 4.4, 'stroke-linecap': 'round' } as const;

function Eye({ x }: { x: number }) {
  return (
    <g transform={`translate(${x} 134)`}>
      <ellipse rx="8.8" ry="12.2" fill={ink} />
      <circle cx="-2.5" cy="-4.8" r="3.6" fill="#fff" />
    </g>
  );
}

const mouths: Record<Mouth, () => preact.JSX.Element> = {
  smile: () => <path d="M90 143.5q9 11 18 0" {...line} />,
  laugh: () => (
    <>
      <path
        d="M88 142h22q1.5 0 1.2 1.8C109.5 152 105 156 99 156s-10.5-4-12.2-12.2Q86.5 142 88 142z"
        fill={ink}
      />
      <path d="M91.5 151.5q7.5-5 15 0-3 4.5-7.5 4.5t-7.5-4.5z" fill="#ff7a7a" />
    </>
  ),
  hum: () => <path d="M92 147.5q8 3.5 14-2.5" {...line} />,
  oh: () => <ellipse cx="99" cy="148" rx="4.6" ry="5.2" fill={ink} />,
  frown: () => <path d="M91 151q8-8 16 0" {...line} />,
  hidden: () => <></>,
};

/** Eyes, cheeks and mouth. */
export function Face({ eyes, mouth }: { eyes: Eyes; mouth: Mouth }) {
  return (
    <>
      <ellipse cx="59" cy="149" rx="8" ry="5.4" fill="#ff7a66" opacity=".7" />
      <ellipse cx="139" cy="149" rx="8" ry="5.4" fill="#ff7a66" opacity=".7" />
      {(eyes === 'open' || eyes === 'worried') && (
        <g class={css.eyes}>
          <Eye x={74} />
          <Eye x={124} />
        </g>
      )}
      {eyes === 'worried' && <path d="M60 119q9-2 17-9M138 119q-9-2-17-9" {...line} />}
      {eyes === 'wink' && (
        <>
          <Eye x={74} />
          <path d="M114 136q10-11 20 0" {...line} />
        </>
      )}
      {eyes === 'happy' && <path d="M64 137q10-13 20 0M114 137q10-13 20 0" {...line} />}
      {eyes === 'wide' &&
        [74, 124].map(x => (
          <g transform={`translate(${x} 132)`}>
            <circle r="14" fill="#fff" />
            <circle cx={(99 - x) / 25} cy="1" r="5" fill={ink} />
          </g>
        ))}
      {eyes === 'closed' && <path d="M64 133q10 9 20 0M114 133q10 9 20 0" {...line} />}
      {mouths[mouth]()}
    </>
  );
}
