import { figure, mark, tone, warm } from './inks';

export const things = {
  mathMastery: () => (
    <>
      <rect stroke={figure} stroke-width="5" x="6" y="7" width="36" height="34" rx="8" />
      <path stroke={tone} stroke-width="2.5" d="M9 18h30M9 30h30" />
      <g fill={warm}>
        <rect x="12" y="12.5" width="6.5" height="11" rx="3.2" />
        <rect x="19.5" y="12.5" width="6.5" height="11" rx="3.2" />
      </g>
      <g fill={figure}>
        <rect x="31" y="12.5" width="6.5" height="11" rx="3.2" />
        <rect x="12" y="24.5" width="6.5" height="11" rx="3.2" />
        <rect x="23.5" y="24.5" width="6.5" height="11" rx="3.2" />
        <rect x="31" y="24.5" width="6.5" height="11" rx="3.2" />
      </g>
    </>
  ),
  logicSkills: () => (
    <>
      <circle fill={figure} cx="21" cy="21" r="17" />
      <path stroke={tone} stroke-width="3.2" d="M7 17q14-5 27 10M5.5 25q12-4 20 12M14 7q14 0 22 13" />
      <path stroke={warm} stroke-width="4.5" d="M30 36q-3 8 4 7.5T44 37" />
    </>
  ),
  focusTime: () => (
    <>
      <path fill={warm} d="M24 2c5 5 6.5 8 6.5 11a6.5 6.5 0 0 1-13 0c0-3 1.5-6 6.5-11z" />
      <path fill={figure} d="M17 25a4 4 0 0 1 4-4h6a4 4 0 0 1 4 4v14H17z" />
      <circle stroke={tone} stroke-width="4" cx="40" cy="36" r="4.5" />
      <path fill={tone} d="M7 35h32a2 2 0 0 1 2 2c-2 5-6 7.5-11 7.5H16C11 44.5 7 42 5 37a2 2 0 0 1 2-2z" />
    </>
  ),
  problemSolving: () => (
    <>
      <path fill={figure} d="M17 9h17v18q0 3-2 5L20 42.5A8 8 0 0 1 8.5 31L17 22z" />
      <path fill={warm} d="M8.5 31a8 8 0 0 0 11.5 11.5l3-2.7Q13 40 12 27.5z" />
      <path stroke={tone} stroke-width="4" d="M19 18h13" />
      <rect fill={tone} x="14.5" y="4" width="22" height="9" rx="4.5" />
    </>
  ),
  wordGames: () => (
    <>
      <path stroke={warm} stroke-width="7" d="M30 20v-8q0-5 6-5" />
      <circle fill={mark} cx="35.5" cy="6.5" r="1.6" />
      <path fill={tone} d="M24 17c6-5 13-5 19-3a2 2 0 0 1 1 2v23q0 2-2 1.5-10-2-18 3.5z" />
      <path fill={figure} d="M24 17c-6-5-13-5-19-3a2 2 0 0 0-1 2v23q0 2 2 1.5 10-2 18 3.5z" />
      <path stroke={mark} stroke-width="2.5" d="M9.5 21.5q5-1 9.5 1.5M9.5 29q5-1 9.5 1.5" />
    </>
  ),
  visualSearch: () => (
    <>
      <path stroke={figure} stroke-width="6.5" d="M21 21l20 20M33 33l5.5-5.5M39.5 39.5l4-4" />
      <circle stroke={figure} stroke-width="7" cx="15" cy="15" r="9.5" />
      <circle fill={warm} cx="15" cy="15" r="3" />
    </>
  ),
  puzzlePath: () => (
    <>
      <path
        fill={figure}
        d="M11 15h5.5a6 6 0 1 1 9 0H31a4 4 0 0 1 4 4v5.5a6 6 0 1 1 0 9V39a4 4 0 0 1-4 4h-5.5a6 6 0 1 0-9 0H11a4 4 0 0 1-4-4v-5.5a6 6 0 1 0 0-9V19a4 4 0 0 1 4-4z"
      />
      <circle fill={warm} cx="24" cy="25" r="3.6" />
    </>
  ),
  wordShift: () => (
    <>
      <path
        fill={tone}
        d="M12 25C4 22 0 15 2 7q1-2 3-1c6 2 11 7 13 13zM36 25c8-3 12-10 10-18q-1-2-3-1c-6 2-11 7-13 13z"
      />
      <rect fill={figure} x="8" y="17" width="32" height="24" rx="6" />
      <path stroke={mark} stroke-width="3" d="M12 22l12 9 12-9" />
      <circle fill={warm} cx="24" cy="31" r="4.4" />
    </>
  ),
  solutionMaster: () => (
    <>
      <path stroke={warm} stroke-width="4.5" d="M24 22v17a5 5 0 0 0 10 0" />
      <path stroke={figure} stroke-width="4" d="M24 8V4" />
      <path
        fill={figure}
        d="M3 25C4 13 13 6 24 6s20 7 21 19q0 3-3 1.5-4-3-8.5.5-2 1.5-3.5 0-6-4-12 0-1.5 1.5-3.5 0-4.5-3.5-8.5-.5Q3 28 3 25z"
      />
      <path fill={tone} d="M24 6c5 4 8 12 8 20q-1 1.5-2 1-6-4-12 0-1 .5-2-1c0-8 3-16 8-20z" />
    </>
  ),
  measuredMoves: () => (
    <>
      <g transform="rotate(45 24 24)">
        <path fill={warm} d="M17 4a5 5 0 0 1 5-5h4a5 5 0 0 1 5 5v3H17z" />
        <path fill={figure} d="M17 7h14v27H17z" />
        <path fill={tone} d="M24 12h7v22h-7zM17 6h14v5H17zM17 34h14l-5.5 13q-1.5 2.5-3 0z" />
        <path fill={mark} d="M20.5 42h7l-2 5q-1.5 2.5-3 0z" />
      </g>
    </>
  ),
  test: () => (
    <>
      <path
        fill={figure}
        d="M6 18q0-5 4-2l6 6 6-10q2-3 4 0l6 10 6-6q4-3 4 2l-1 12a15 15 0 0 1-15 14h-4A15 15 0 0 1 7 30z"
      />
      <circle fill={warm} cx="7" cy="12" r="4.2" />
      <circle fill={warm} cx="24" cy="6.5" r="4.2" />
      <circle fill={warm} cx="41" cy="12" r="4.2" />
      <path stroke={mark} stroke-width="3.4" d="M20 25.500a4 4 0 1 1 6 3.500q-2 1-2 3.500M24 37.500h.01" />
    </>
  ),
};
