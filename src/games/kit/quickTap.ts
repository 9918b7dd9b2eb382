import { useRef } from 'preact/hooks';

/**
 * For buttons on a board: answers the touch itself, also that of a second thumb, for which browsers send no click. Keys
 * and screen readers click without a touch.
 */
export function useQuickTap(onTap: () => void) {
  const isPressed = useRef(false);
  return {
    onPointerDown: (event: PointerEvent) => {
      if (event.button !== 0) return;
      isPressed.current = true;
      onTap();
    },
    onClick: (event: MouseEvent) => {
      if (event.detail === 0 || !isPressed.current) onTap();
      isPressed.current = false;
    },
  };
}
