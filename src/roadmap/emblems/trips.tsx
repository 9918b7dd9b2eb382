import { figure, mark, tone, warm } from './inks';

export const trips = {
  speedGames: () => (
    <>
      <g transform="rotate(42 24 24)">
        <path fill={warm} d="M18.5 36h11q-1 7-5.5 11-4.5-4-5.5-11z" />
        <path fill={tone} d="M16 22l-8 9q-1 5 0 9l9-5zM32 22l8 9q1 5 0 9l-9-5z" />
        <path
          fill={figure}
          d="M24 0c8 6 10 13 10 21 0 6-1 10-2.5 15a2 2 0 0 1-2 1h-11a2 2 0 0 1-2-1C15 31 14 27 14 21 14 13 16 6 24 0z"
        />
        <circle fill={mark} cx="24" cy="18" r="4.6" />
      </g>
    </>
  ),
  numberDrive: () => (
    <>
      <rect fill={figure} x="4" y="7" width="40" height="31" rx="8" />
      <path fill={tone} d="M4 27h40v5H4z" />
      <rect fill={mark} x="8.5" y="12" width="14" height="11" rx="3.5" />
      <rect fill={warm} x="25.5" y="10.5" width="14.5" height="14" rx="4" />
      <path stroke={mark} stroke-width="2.8" d="M29.5 14h6.5l-4 7.5" />
      <g fill={tone}>
        <circle cx="14" cy="38" r="6" />
        <circle cx="34" cy="38" r="6" />
      </g>
      <g fill={mark}>
        <circle cx="14" cy="38" r="2.4" />
        <circle cx="34" cy="38" r="2.4" />
      </g>
    </>
  ),
  spatialAwareness: () => (
    <>
      <path stroke={figure} stroke-width="2.4" d="M19 33l1 7M29 33l-1 7" />
      <path fill={figure} d="M8 17a16 15 0 0 1 32 0c0 8-8 12-10 18H18C16 29 8 25 8 17z" />
      <path fill={tone} d="M19.5 35C15 24 15 10 24 2c9 8 9 22 4.5 33z" />
      <rect fill={warm} x="18" y="38" width="12" height="8" rx="3" />
    </>
  ),
  wiseTrack: () => (
    <>
      <rect fill={tone} x="21" y="2" width="6" height="44" rx="3" />
      <path fill={figure} d="M7 6h25q1.5 0 3 1l7.5 5.5q2 1.5 0 3L35 21q-1.5 1-3 1H7q-3 0-3-3V9q0-3 3-3z" />
      <path fill={warm} d="M40 25H18q-1.5 0-2.5 1l-5.5 4q-2 1.5 0 3l5.5 4q1 1 2.5 1h22q3 0 3-3v-7q0-3-3-3z" />
    </>
  ),
  strategicSteps: () => (
    <>
      <path stroke={tone} stroke-width="3" d="M24 25V5" />
      <path fill={warm} d="M24 3l12 5-12 5.5z" />
      <path
        fill={figure}
        d="M4 19q0-2 2-2h2q1.5 0 1.5 2v2h4v-2q0-2 1.5-2h2q2 0 2 2v7h10v-7q0-2 2-2h2q1.5 0 1.5 2v2h4v-2q0-2 1.5-2h2q2 0 2 2v22q0 3-3 3H7q-3 0-3-3z"
      />
      <path fill={mark} d="M19 44v-6a5 5 0 0 1 10 0v6z" />
      <path stroke={tone} stroke-width="3" d="M11.5 28v3M36.5 28v3" />
    </>
  ),
};
