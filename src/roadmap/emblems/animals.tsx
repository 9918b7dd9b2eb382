import { figure, mark, tone, warm } from './inks';

export const animals = {
  memoryBoost: () => (
    <>
      <ellipse fill={tone} cx="10.5" cy="19" rx="9" ry="12.5" />
      <ellipse fill={tone} cx="37.5" cy="19" rx="9" ry="12.5" />
      <ellipse fill={figure} cx="24" cy="19" rx="12" ry="13" />
      <path stroke={figure} stroke-width="9" d="M24 26v8q0 6.5 7 6.5" />
      <circle fill={mark} cx="19" cy="19" r="2.2" />
      <circle fill={mark} cx="29" cy="19" r="2.2" />
      <circle fill={warm} cx="39" cy="39" r="4.2" />
    </>
  ),
  agileMind: () => (
    <>
      <ellipse fill={figure} cx="16.5" cy="14" rx="5.5" ry="12" transform="rotate(-9 16.5 14)" />
      <ellipse fill={figure} cx="31.5" cy="14" rx="5.5" ry="12" transform="rotate(9 31.5 14)" />
      <ellipse fill={tone} cx="16.8" cy="15" rx="2.3" ry="7.5" transform="rotate(-9 16.8 15)" />
      <ellipse fill={tone} cx="31.2" cy="15" rx="2.3" ry="7.5" transform="rotate(9 31.2 15)" />
      <ellipse fill={figure} cx="24" cy="33" rx="14.5" ry="12" />
      <circle fill={mark} cx="17.5" cy="31" r="2.2" />
      <circle fill={mark} cx="30.5" cy="31" r="2.2" />
      <ellipse fill={warm} cx="24" cy="36" rx="3.5" ry="2.6" />
    </>
  ),
  patternQuest: () => (
    <>
      <path stroke={figure} stroke-width="2.6" d="M23 14q-2-7-7-9M25 14q2-7 7-9" />
      <ellipse fill={figure} cx="13" cy="18" rx="11.5" ry="9.5" transform="rotate(24 13 18)" />
      <ellipse fill={figure} cx="35" cy="18" rx="11.5" ry="9.5" transform="rotate(-24 35 18)" />
      <ellipse fill={tone} cx="15" cy="34" rx="8" ry="8.5" />
      <ellipse fill={tone} cx="33" cy="34" rx="8" ry="8.5" />
      <circle fill={warm} cx="11.5" cy="17" r="3.6" />
      <circle fill={warm} cx="36.5" cy="17" r="3.6" />
      <path stroke={mark} stroke-width="5" d="M24 16v21" />
    </>
  ),
  orderFlow: () => (
    <>
      <path fill={warm} d="M11 14H5q-4 0-3 3 2 4 9 4z" />
      <path
        fill={figure}
        d="M9 15a9.5 9.5 0 0 1 19 0c0 5-2 6-1 9 6 2 12 0 17-7 2 12-1 25-16 25H20C11 42 6 37 7 31c1-4 5-6 5-8q-3-3-3-8z"
      />
      <path fill={tone} d="M20 30q8 3 16-1 0 9-8 9-7 0-8-8z" />
      <circle fill={mark} cx="16.5" cy="14" r="2.3" />
    </>
  ),
  smartMoves: () => (
    <>
      <path stroke={warm} stroke-width="6" d="M30 11q8 8 6 24" />
      <path
        fill={figure}
        d="M14 37c0-9 8-11 8-16l-6 4c-4 2-8-1-7-5L18 9V5q0-3 3-1l3 3c9 1 13 9 12 18-1 5-2 8-2 12z"
      />
      <circle fill={mark} cx="21.5" cy="14" r="2.2" />
      <rect fill={tone} x="9" y="36" width="30" height="8.5" rx="4.2" />
    </>
  ),
  tacticalMind: () => (
    <>
      <path
        fill={figure}
        d="M6 7q0-4 3-2l9 7h12l9-7q3-2 3 2c1 11 0 18-3 23L26 43q-2 2-4 0L9 30C6 25 5 18 6 7z"
      />
      <path fill={warm} d="M10 10l6 5-5 6zM38 10l-6 5 5 6z" />
      <path fill={tone} d="M8 28q11-2 16 8 5-10 16-8L26 43q-2 2-4 0z" />
      <circle fill={mark} cx="16.5" cy="24" r="2.3" />
      <circle fill={mark} cx="31.5" cy="24" r="2.3" />
      <ellipse fill={mark} cx="24" cy="40" rx="3.8" ry="3" />
    </>
  ),
  brainChase: () => (
    <>
      <path stroke={figure} stroke-width="2.8" d="M8 21L5 11M12 21l4-9" />
      <circle fill={warm} cx="5" cy="10" r="2.8" />
      <circle fill={warm} cx="16.5" cy="11" r="2.8" />
      <path stroke={figure} stroke-width="9" d="M42 39.5H17q-7 0-7-8V24" />
      <circle fill={tone} cx="30" cy="23" r="13.5" />
      <path stroke={mark} stroke-width="3.2" d="M30 24q3-1 2-4t-6-2-4 8 9 7 9-10" />
    </>
  ),
  attentionZone: () => (
    <>
      <path
        fill={figure}
        d="M7 6q1-3 3-1 4 4 8 3 6-1.5 12 0 4 1 8-3 2-2 3 1c2 5 1 12 1 19a18 19 0 0 1-36 0c0-7-1-14 1-19z"
      />
      <circle fill={tone} cx="15.5" cy="21" r="8" />
      <circle fill={tone} cx="32.5" cy="21" r="8" />
      <circle fill={mark} cx="16.5" cy="21" r="4" />
      <circle fill={mark} cx="31.5" cy="21" r="4" />
      <path fill={warm} d="M20.5 27q3.5-2 7 0l-2.5 6q-1 1.5-2 0z" />
      <path stroke={tone} stroke-width="2.6" d="M19 38q2.5 2 5 0 2.5 2 5 0" />
    </>
  ),
  carefulThinker: () => (
    <>
      <path stroke={tone} stroke-width="5.5" d="M33 41q10 1 10-7t-5-9" />
      <path fill={figure} d="M22 20c11 0 15 12 14.5 22q0 2.5-2.5 2.5H10q-2.5 0-2.5-2.5C7 32 11 20 22 20z" />
      <path fill={figure} d="M10 4q0-3 3-1.5l6 4h6l6-4Q34 1 34 4v11a12 10.5 0 0 1-24 0z" />
      <path stroke={warm} stroke-width="3.6" d="M14.5 26q7.5 4.5 15 0" />
      <circle fill={mark} cx="17" cy="14" r="2.1" />
      <circle fill={mark} cx="27" cy="14" r="2.1" />
      <path stroke={tone} stroke-width="3" d="M22 35v7" />
    </>
  ),
  focusedThinking: () => (
    <>
      <circle fill={warm} cx="7" cy="11" r="3.4" />
      <circle fill={warm} cx="14" cy="5.5" r="2.3" />
      <path fill={tone} d="M17 15q6-8 15-6 0 6 0 10zM18 35q4 7 11 6 0-4 0-8z" />
      <path
        fill={figure}
        d="M3 25c7-12 21-14 31-4l8-7q3-2 3 1c1 7 1 13 0 20 0 3-2 3-3 1l-8-7C24 39 10 37 3 25z"
      />
      <circle fill={mark} cx="12.5" cy="23" r="2.5" />
      <path stroke={tone} stroke-width="3" d="M20 18q4 7 0 14" />
    </>
  ),
};
