import type { RefObject } from 'preact';
import { useEffect } from 'preact/hooks';
import { useScope } from '../../ui/useScope';

/**
 * Hears keys wherever the focus is. Like touches, they do nothing while the board is not the player's, such as during a
 * demonstration.
 */
export function useBoardKeys(board: RefObject<HTMLElement>, onPress: (event: KeyboardEvent) => void): void {
  const scope = useScope();
  useEffect(() => {
    scope.listen<KeyboardEvent>(document, 'keydown', event => {
      if (!board.current!.closest('[inert]')) onPress(event);
    });
  }, []);
}
