interface Props {
  class?: string;
}

const star = 'M0-20 5.9-8.1 19-6.2 9.5 3.1 11.8 16.2 0 10-11.8 16.2-9.5 3.1-19-6.2-5.9-8.1z';

/** Five stars in an arch. */
export const Stars = ({ class: extra }: Props) => (
  <svg viewBox="0 0 168 168" class={extra} aria-hidden="true">
    {[-2, -1, 0, 1, 2].map(place => (
      <path
        d={star}
        transform={`translate(${84 + place * 41} ${82 + place ** 2 * 8}) rotate(${place * 8}) scale(${1.7 - Math.abs(place) * 0.3})`}
        fill="#ffcb47"
        stroke="#f3952d"
        stroke-width="5"
        stroke-linejoin="round"
        paint-order="stroke"
      />
    ))}
  </svg>
);

/** A flag on a mountain, and the way up. */
export const Summit = ({ class: extra }: Props) => (
  <svg viewBox="0 0 168 168" class={extra} aria-hidden="true">
    <path d="M82 52V12" stroke="#3f2a80" stroke-width="6" stroke-linecap="round" />
    <path
      d="M85 10h46l-13 13 13 13H85z"
      fill="#ff9d3c"
      stroke="#ff9d3c"
      stroke-width="4"
      stroke-linejoin="round"
    />
    <path d="M4 170 72 56q10-14 20 0l68 114z" fill="#7a5bd0" />
    <path d="M92 56q-5-7-10-7 0 60-22 121h100z" fill="#2b1b55" opacity=".16" />
    <path d="M55 85 72 56q10-14 20 0l17 29-13 10-13-11-14 12z" fill="#fff" />
    <path
      d="M46 164q44-8 34-26t14-36"
      fill="none"
      stroke="#fff"
      stroke-width="5"
      stroke-linecap="round"
      stroke-dasharray="1 11"
    />
  </svg>
);
