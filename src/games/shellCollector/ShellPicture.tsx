import type { ComponentChildren, JSX } from 'preact';
import { Inside, Shaded } from '../../ui/art/Shaded';
import type { Shell } from './kinds';

/** A shaded form, with what is drawn on it. */
function Body({ d, fill, children }: { d: string; fill: string; children?: ComponentChildren }) {
  return (
    <>
      <Shaded d={d} fill={fill} rim={4} />
      {children && <Inside d={d}>{children}</Inside>}
    </>
  );
}

/** No two have the same outline, so that they are told apart without their colours. */
const drawings: Record<Shell, JSX.Element> = {
  nautilusGreen: (
    <>
      <Body
        d="M34 3C52 3 62 16 62 31C62 49 52 58 38 61L26 61Q20 59 21 50Q20 44 13 41C5 37 2 30 3 24C5 11 18 3 34 3z"
        fill="#65e16b"
      >
        <path d="M16 43Q33 36 43 47Q46 55 38 61L24 61Q18 59 21 50Q20 45 16 43z" fill="#fff0cf" />
        <path d="M21 45Q32 42 36 49Q38 55 33 61L26 61Q21 58 23 51Q23 47 21 45z" fill="#2f7d4f" />
        <path
          d="M43 46Q50 34 40 26Q29 21 25 29Q25 35 32 34"
          stroke="#2b1b55"
          stroke-opacity="0.42"
          stroke-width="3.4"
        />
        <path
          d="M33 3Q30 10 31 15M49 8Q43 13 42 18M60 23Q53 23 49 26M61 39Q54 36 50 36M17 9Q18 15 22 19M4 24Q10 24 15 26"
          stroke="#fff"
          stroke-opacity="0.85"
          stroke-width="4.4"
        />
      </Body>
    </>
  ),
  scallopGreen: (
    <>
      <Body d="M20 49h24l4 11q-16 4-32 0z" fill="#45b978"></Body>
      <Body
        d="M26 55L-0.2 41.3A8.7 8.7 0 0 1 9.4 28.3A8.7 8.7 0 0 1 23.9 21A8.7 8.7 0 0 1 40.1 21A8.7 8.7 0 0 1 54.6 28.3A8.7 8.7 0 0 1 64.2 41.3L38 55z"
        fill="#65e16b"
      >
        <path
          d="M24.3 45.8L11.3 30.6M29.2 43.3L24.6 23.9M34.8 43.3L39.4 23.9M39.7 45.8L52.7 30.6"
          stroke="#2b1b55"
          stroke-opacity="0.3"
          stroke-width="3"
        />
        <path d="M12 35Q15 28 21 25" stroke="#fff" stroke-opacity="0.65" stroke-width="3" />
      </Body>
    </>
  ),
  nautilusYellow: (
    <>
      <Body
        d="M57 32A7 7 0 0 1 53.7 44.5A7 7 0 0 1 44.5 53.7A7 7 0 0 1 32 57A7 7 0 0 1 19.5 53.7A7 7 0 0 1 10.3 44.5A7 7 0 0 1 7 32A7 7 0 0 1 10.3 19.5A7 7 0 0 1 19.5 10.3A7 7 0 0 1 32 7A7 7 0 0 1 44.5 10.3A7 7 0 0 1 53.7 19.5A7 7 0 0 1 57 32z"
        fill="#fdd532"
      >
        <path
          d="M46.6 44.2L48.6 39.8L49.5 35.1L49.1 30.5L47.5 26.3L45.1 22.8L41.9 20.2L38.3 18.5L34.5 17.8L30.8 18.1L27.4 19.4L24.6 21.4L22.4 23.9L21 26.9L20.5 30L20.8 33L21.8 35.7L23.4 38L25.5 39.8L27.8 40.9L30.4 41.3L32.8 41.1L35 40.3L36.9 39L38.3 37.3L39.2 35.4L39.6 33.3L39.4 31.4L38.8 29.5L37.7 28L36.3 26.9L34.7 26.1L33.1 25.8L31.5 26L30 26.5L28.8 27.4L27.8 28.5L27.2 29.8L27 31.1L27.1 32.4L27.5 33.6L28.2 34.6L29.2 35.4L30.2 35.9L31.3 36.1L32.3 36L33.3 35.6L34.1 35L34.8 34.3L35.1 33.5L35.3 32.6"
          stroke="#2b1b55"
          stroke-opacity="0.42"
          stroke-width="4.2"
        />
      </Body>
    </>
  ),
  mermaidYellow: (
    <>
      <Body d="M32 59C12 46 4 34 6 21C8 8 25 4 32 16C39 4 56 8 58 21C60 34 52 46 32 59z" fill="#fdd532">
        <path d="M32 16V60" stroke="#2b1b55" stroke-opacity="0.4" stroke-width="3.4" />
        <path
          d="M13 22Q18 40 30 50M51 22Q46 40 34 50M21 17Q23 32 31 40M43 17Q41 32 33 40"
          stroke="#2b1b55"
          stroke-opacity="0.3"
          stroke-width="2.6"
        />
        <path d="M11 24Q11 16 18 13" stroke="#fff" stroke-opacity="0.65" stroke-width="3" />
      </Body>
    </>
  ),
  scallopPurple: (
    <>
      <Body
        d="M32 4Q37 4 40 11L61 48Q64 56 57 58Q51 60 47 56Q40 62 32 57Q24 62 17 56Q13 60 7 58Q0 56 3 48L24 11Q27 4 32 4z"
        fill="#c081ff"
      >
        <path d="M29 14L17 54M35 14L47 54M32 13V56" stroke="#2b1b55" stroke-opacity="0.3" stroke-width="3" />
        <path d="M21 27Q32 33 43 27M12 43Q32 52 52 43" stroke="#fff" stroke-opacity="0.7" stroke-width="4" />
      </Body>
    </>
  ),
  mermaidPurple: (
    <>
      {['', 'matrix(-1 0 0 1 64 0)'].map(half => (
        <g key={half} transform={half}>
          <Body
            d="M31 33C22 10 4 8 3 22C2 33 12 38 20 38C10 42 11 56 20 57C28 57 31 46 31 33z"
            fill="#c081ff"
          >
            <path
              d="M28 34Q18 18 8 20M28 36Q20 42 18 52M26 35H12"
              stroke="#fff"
              stroke-opacity="0.5"
              stroke-width="2.8"
            />
          </Body>
        </g>
      ))}
      <circle cx="32" cy="35" r="6" fill="#fff3d8" />
      <circle cx="30" cy="33" r="2" fill="#fff" />
    </>
  ),
  spiral: (
    <>
      <g transform="rotate(24 32 32)">
        <Body
          d="M32 0Q36 3 37 9Q42 12 41 19Q47 23 45 31Q51 36 49 45Q50 60 34 63Q16 63 15 47Q13 37 19 31Q17 23 23 19Q22 12 27 9Q28 3 32 0z"
          fill="#66b8fb"
        >
          <path
            d="M26 10L39 13M22 20L43 25M18 32L47 38M15 46L49 51"
            stroke="#fff"
            stroke-opacity="0.85"
            stroke-width="4"
          />
          <ellipse cx="37" cy="56" rx="7" ry="4" fill="#2b1b55" opacity=".35" />
        </Body>
      </g>
    </>
  ),
  seaCrown: (
    <>
      <Body d="M8 30L3 8L17 18L22 1L32 14L42 1L47 18L61 8L56 30Q58 50 32 61Q6 50 8 30z" fill="#74f9d3">
        <path
          d="M9 31Q32 41 55 31M14 43Q32 51 50 43"
          stroke="#2b1b55"
          stroke-opacity="0.36"
          stroke-width="3.2"
        />
        <path d="M17 25h.01M32 28h.01M47 25h.01" stroke="#fff" stroke-opacity="0.9" stroke-width="6.4" />
      </Body>
    </>
  ),
  oceanCurl: (
    <>
      <Body
        d="M48 58L53.6 52.6L57.5 46.2L59.6 39.1L59.7 32L58.1 25.3L54.8 19.4L50.3 14.7L44.9 11.4L39 9.7L33 9.5L27.3 10.9L22.4 13.6L18.4 17.4L15.7 22L14.2 27L14.1 32L15.3 36.8L17.6 40.9L20.7 44.3L24.6 46.6L28.8 47.8L33 47.9L37 46.9L40.5 45L43.3 42.3L45.3 39.1L46.3 35.6L46.4 32L45.5 28.6L43.9 25.7L41.7 23.3L39 21.7L36 20.8L33 20.8L33 26.9L34.4 26.9L35.7 27.3L37 28L38.1 29.1L38.8 30.4L39.3 32L39.3 33.7L38.8 35.4L37.9 36.9L36.6 38.3L34.9 39.2L33 39.8L30.9 39.8L28.8 39.2L26.9 38.1L25.2 36.5L24 34.4L23.4 32L23.4 29.4L24.1 26.8L25.4 24.4L27.5 22.4L30 20.9L33 20.1L36.2 20.1L39.4 20.9L42.4 22.6L44.9 25.1L46.7 28.3L47.7 32L47.8 36L46.7 39.9L44.6 43.6L41.5 46.7z"
        fill="#f78543"
      >
        <path d="M56.7 51.9L44.8 44.2" stroke="#fff" stroke-opacity="0.55" stroke-width="3.4" />
        <path d="M62.4 35.1L48.7 35.3" stroke="#fff" stroke-opacity="0.55" stroke-width="3.4" />
        <path d="M57.9 18.8L46.9 26.4" stroke="#fff" stroke-opacity="0.55" stroke-width="3.4" />
        <path d="M45.6 8.3L40.8 20.4" stroke="#fff" stroke-opacity="0.55" stroke-width="3.4" />
        <path d="M30.3 6.7L33 19" stroke="#fff" stroke-opacity="0.55" stroke-width="3.4" />
        <path d="M17.6 13.6L26.3 22.1" stroke="#fff" stroke-opacity="0.55" stroke-width="3.4" />
        <path d="M11.3 25.8L22.8 27.9" stroke="#fff" stroke-opacity="0.55" stroke-width="3.4" />
        <path d="M12.8 38.6L23.2 34.1" stroke="#fff" stroke-opacity="0.55" stroke-width="3.4" />
      </Body>
    </>
  ),
  conch: (
    <>
      <Body
        d="M25 4L31 9L36 7L38 14Q60 8 62 18Q60 30 55 39Q48 56 26 62Q29 52 22 44Q10 36 9 24L16 22L14 14L22 13z"
        fill="#ff85eb"
      >
        <path d="M60 17Q44 18 38 30Q32 44 27 61Q47 54 54 38Q59 28 60 17z" fill="#fff0e0" />
        <path d="M55 22Q46 24 42 33Q38 43 33 54Q46 47 50 36z" fill="#f0569f" />
        <path
          d="M16 22Q26 25 37 14M11 30Q22 34 33 28"
          stroke="#2b1b55"
          stroke-opacity="0.3"
          stroke-width="2.6"
        />
      </Body>
    </>
  ),
  star: (
    <>
      <Body
        d="M27.2 9.5Q32 -1 36.8 9.5Q37.7 22.3 53.9 21.9L53.9 21.9Q65.3 23.2 56.8 31Q44.9 35.8 50.3 51L50.3 51Q52.6 62.3 42.6 56.7Q34.3 46.8 21.4 56.7L21.4 56.7Q11.4 62.3 13.7 51Q20.5 40.1 7.2 31L7.2 31Q-1.3 23.2 10.1 21.9Q22.6 25 27.2 9.5z"
        fill="#e83aa9"
      >
        <path
          d="M32 24h.01M32 15h.01M41.5 30.9h.01M50.1 28.1h.01M37.9 42.1h.01M43.2 49.4h.01M26.1 42.1h.01M20.8 49.4h.01M22.5 30.9h.01M13.9 28.1h.01"
          stroke="#fff"
          stroke-opacity="0.8"
          stroke-width="4.6"
        />
        <path d="M32 34h.01" stroke="#fff" stroke-opacity="0.8" stroke-width="6" />
      </Body>
    </>
  ),
  trumpet: (
    <>
      <Body
        d="M3 5Q12 4 17 10Q26 13 30 20Q42 20 60 15Q64 32 50 48Q36 64 17 60Q24 46 21 32Q14 27 12 18Q5 14 3 5z"
        fill="#ce945d"
      >
        <path d="M59 17Q63 33 49 47Q36 61 19 59Q24 58 34 44Q44 28 59 17z" fill="#6b3d2c" />
        <path d="M58 18Q44 28 34 44Q27 55 19 59Q38 52 47 40Q56 29 58 18z" fill="#ffe3bd" />
        <path
          d="M10 14L17 10M19 26L30 20M22 38Q34 34 42 20"
          stroke="#fff"
          stroke-opacity="0.7"
          stroke-width="3.4"
        />
      </Body>
    </>
  ),
  pod: (
    <>
      <g transform="rotate(-32 32 32)">
        <Body d="M32 1C45 1 52 16 52 32C52 48 45 63 32 63C19 63 12 48 12 32C12 16 19 1 32 1z" fill="#e4f800">
          <path d="M34 5Q26 18 33 32Q39 46 31 59" stroke="#5c6b12" stroke-opacity="0.9" stroke-width="4.6" />
          <path
            d="M31 13h8M29 20h9M31 27h9M34 34h9M35 41h8M34 48h8"
            stroke="#5c6b12"
            stroke-opacity="0.7"
            stroke-width="2.8"
          />
          <path
            d="M20 22h.01M23 33h.01M19 42h.01M25 50h.01M24 13h.01"
            stroke="#fff"
            stroke-opacity="0.95"
            stroke-width="5.2"
          />
        </Body>
      </g>
    </>
  ),
  bulky: (
    <>
      <Body
        d="M29.8 1.1Q32 -1 34.2 1.1L37.9 11.9L46.9 4.8Q49.8 4.2 50.5 7.2L47.9 18.2L59.2 17.2Q62 18.3 61 21.1L52.8 29L62.9 34.3Q64.7 36.7 62.3 38.5L51.1 40.7L56.8 50.6Q56.9 53.6 54 53.9L43.4 49.7L42.8 61.1Q41.3 63.7 38.6 62.3L32 53L25.4 62.3Q22.7 63.7 21.2 61.1L20.6 49.7L10 53.9Q7.1 53.6 7.2 50.6L12.9 40.7L1.7 38.5Q-0.7 36.7 1.1 34.3L11.2 29L3 21.1Q2 18.3 4.8 17.2L16.1 18.2L13.5 7.2Q14.2 4.2 17.1 4.8L26.1 11.9z"
        fill="#f74b4b"
      >
        <ellipse cx="32" cy="18" rx="3.4" ry="6" fill="#fff" fill-opacity=".85" transform="rotate(0 32 32)" />
        <ellipse
          cx="32"
          cy="18"
          rx="3.4"
          ry="6"
          fill="#fff"
          fill-opacity=".85"
          transform="rotate(72 32 32)"
        />
        <ellipse
          cx="32"
          cy="18"
          rx="3.4"
          ry="6"
          fill="#fff"
          fill-opacity=".85"
          transform="rotate(144 32 32)"
        />
        <ellipse
          cx="32"
          cy="18"
          rx="3.4"
          ry="6"
          fill="#fff"
          fill-opacity=".85"
          transform="rotate(216 32 32)"
        />
        <ellipse
          cx="32"
          cy="18"
          rx="3.4"
          ry="6"
          fill="#fff"
          fill-opacity=".85"
          transform="rotate(288 32 32)"
        />
        <circle cx="32" cy="32" r="4.5" fill="#fff" fill-opacity=".85" />
      </Body>
    </>
  ),
  horn: (
    <>
      <Body d="M4 8Q7 3 12 7Q20 30 36 36Q48 40 60 34Q64 50 48 57Q28 62 14 42Q4 26 4 8z" fill="#5b7dff">
        <path
          d="M5 20L16 16M10 36L23 27M24 52L35 36M44 59L48 38"
          stroke="#fff"
          stroke-opacity="0.92"
          stroke-width="4.4"
        />
      </Body>
    </>
  ),
  oyster: (
    <>
      <Body d="M3 27Q1 9 18 7Q25 0 34 4Q46 0 52 9Q64 12 61 27Q47 20 32 21Q17 20 3 27z" fill="#eeefee">
        <path
          d="M12 17Q22 10 33 11M30 16Q44 12 53 18"
          stroke="#2b1b55"
          stroke-opacity="0.3"
          stroke-width="2.6"
        />
      </Body>
      <Body d="M3 37Q17 44 32 43Q47 44 61 37Q62 51 50 54Q44 62 32 60Q20 62 14 54Q2 51 3 37z" fill="#eeefee">
        <path
          d="M12 48Q22 53 33 52M36 54Q46 53 52 47"
          stroke="#2b1b55"
          stroke-opacity="0.3"
          stroke-width="2.6"
        />
      </Body>
      <path d="M8 26Q18 22 32 22Q46 22 56 26L50 32L56 38Q46 42 32 42Q18 42 8 38L14 32z" fill="#8f78d6" />
      <circle cx="32" cy="33" r="11" fill="#fff" />
      <path d="M41 27a11 11 0 0 1-15 15a13 13 0 0 0 15-15z" fill="#d9c8f2" />
      <circle cx="28" cy="29" r="3" fill="#ffe0f0" />
    </>
  ),
};

export const ShellPicture = ({ shell }: { shell: Shell }) => (
  <svg
    viewBox="0 0 64 64"
    fill="none"
    stroke-linecap="round"
    stroke-linejoin="round"
    width="100%"
    height="100%"
    aria-hidden="true"
  >
    {drawings[shell]}
  </svg>
);
