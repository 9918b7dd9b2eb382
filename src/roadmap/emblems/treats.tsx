import { figure, mark, tone, warm } from './inks';

export const treats = {
  shapeMatch: () => (
    <>
      <g stroke={figure} stroke-width="11">
        <path d="M9 24.5h30M24 25l-8.5 15M24 25l8.5 15" />
      </g>
      <circle fill={figure} cx="24" cy="12" r="9.5" />
      <circle fill={mark} cx="20.5" cy="11" r="1.7" />
      <circle fill={mark} cx="27.5" cy="11" r="1.7" />
      <path stroke={mark} stroke-width="2" d="M21 15.5q3 2 6 0" />
      <circle fill={warm} cx="24" cy="25" r="2.4" />
      <circle fill={warm} cx="24" cy="32" r="2.4" />
      <path stroke={tone} stroke-width="2.6" d="M8.5 21.5v6M39.5 21.5v6" />
    </>
  ),
  brainBoost: () => (
    <>
      <path stroke={tone} stroke-width="3.6" d="M13 30Q15 14 31 7M34 31Q37 18 31 7" />
      <path fill={warm} d="M31 7Q20-2 10 8q11 8 21-1z" />
      <circle fill={figure} cx="13" cy="34" r="10" />
      <circle fill={figure} cx="34.5" cy="35" r="10" />
      <path stroke={tone} stroke-width="3" d="M8 32q1-3 4-4M29.5 33q1-3 4-4" />
    </>
  ),
  timedPuzzles: () => (
    <>
      <path fill={figure} d="M24 2c8 0 13 11 13 20a13 12 0 0 1-26 0C11 13 16 2 24 2z" />
      <path stroke={warm} stroke-width="3.4" d="M13.5 15l5 4 5.5-5 5.5 5 5-4" />
      <path
        fill={tone}
        d="M8 25h32a2 2 0 0 1 2 2c-2 7-7 10-13.5 11v2.5H32a2.5 2.5 0 0 1 0 5H16a2.5 2.5 0 0 1 0-5h3.5V38C13 37 8 34 6 27a2 2 0 0 1 2-2z"
      />
    </>
  ),
  mindfulMatch: () => (
    <>
      <path stroke={warm} stroke-width="3.4" d="M16 11q-3.5-4 0-8M25 11q-3.5-4 0-8" />
      <path stroke={figure} stroke-width="4.5" d="M34 20h3a5.5 5.5 0 0 1 0 11h-4" />
      <path fill={figure} d="M7 18a2 2 0 0 1 2-2h24a2 2 0 0 1 2 2v8a12 12 0 0 1-12 12h-4A12 12 0 0 1 7 26z" />
      <rect fill={tone} x="2" y="38" width="38" height="6.5" rx="3.2" />
    </>
  ),
  balancedLogic: () => (
    <>
      <path stroke={tone} stroke-width="2.4" d="M10 12L4 27M10 12l6 15M38 12l-6 15M38 12l6 15" />
      <circle fill={warm} cx="10" cy="24" r="5" />
      <path fill={warm} d="M38 14q3 0 3 4 3 3 3 6a6 5 0 0 1-12 0q0-3 3-6 0-4 3-4z" />
      <path stroke={figure} stroke-width="4.5" d="M8 11.5h32M24 6v34" />
      <path
        fill={figure}
        d="M2 26h16q1.5 0 1.2 2a9.3 8 0 0 1-18.4 0Q.5 26 2 26zM30 26h16q1.5 0 1.2 2a9.3 8 0 0 1-18.4 0q-.3-2 1.2-2z"
      />
      <rect fill={tone} x="13" y="38.5" width="22" height="6.5" rx="3.2" />
    </>
  ),
};
