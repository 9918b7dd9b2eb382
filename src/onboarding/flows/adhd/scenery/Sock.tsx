import { Inside } from '../../../../ui/art/Shaded';

export type SockPattern = 'stripes' | 'zigzag' | 'dots' | 'toe';

const shape = 'M-11-23H9V-2Q9 3 14 6l7 5q7 6 2 12-5 5-13 2L-5 16Q-11 12-11 4z';

const patterns: Record<SockPattern, () => preact.JSX.Element> = {
  stripes: () => <path d="M-14-10h40M-14 0h40M-14 10h44" stroke="#fff" stroke-width="4.6" />,
  zigzag: () => (
    <path
      d="M-14-6l5 6 5-6 5 6 5-6 5 6M-12 8l6 6 5-6 6 6 6-6 6 6"
      fill="none"
      stroke="#fff"
      stroke-width="3.6"
    />
  ),
  dots: () => (
    <path
      d="M-5-9h.01M4-3h.01M-5 3h.01M4 9h.01M13 15h.01"
      stroke="#fff"
      stroke-width="6"
      stroke-linecap="round"
    />
  ),
  toe: () => <path d="M13 2h20v30H9zM-14-1q9 6 3 20h-9z" fill="#ffd34f" />,
};

/** Hangs from 0, -23. */
export function Sock({ pattern }: { pattern: SockPattern }) {
  return (
    <>
      <path d={shape} fill={pattern === 'dots' || pattern === 'toe' ? '#3f86d8' : '#ff7a66'} />
      <Inside d={shape}>
        {patterns[pattern]()}
        <path d="M9-24v22q0 5 5 8l7 5q7 6 2 12l8-4-6-14L14-2V-24z" fill="#2b1b55" opacity=".18" />
      </Inside>
      <rect x="-12" y="-26" width="22" height="7" rx="3" fill="#fff6e6" />
    </>
  );
}
