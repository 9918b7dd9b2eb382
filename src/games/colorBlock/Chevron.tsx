/** A rounded arrow head that points to the right. */
export function Chevron({ class: name }: { class?: string | undefined }) {
  return (
    <svg class={name} viewBox="0 0 12 16" aria-hidden="true">
      <path
        d="M3.5 3l5 5-5 5"
        fill="none"
        stroke="currentColor"
        stroke-width="3.6"
        stroke-linecap="round"
        stroke-linejoin="round"
      />
    </svg>
  );
}
