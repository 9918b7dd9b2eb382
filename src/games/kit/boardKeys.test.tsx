// @vitest-environment happy-dom
import { render } from 'preact';
import { useRef } from 'preact/hooks';
import { act } from 'preact/test-utils';
import { expect, it } from 'vitest';
import { useBoardKeys } from './boardKeys';

it('ignores keys while the board is inert, and after it was removed', async () => {
  const pressedKeys: string[] = [];
  function Board() {
    const board = useRef<HTMLDivElement>(null);
    useBoardKeys(board, ({ key }) => pressedKeys.push(key));
    return <div ref={board} />;
  }
  const press = (key: string) => document.dispatchEvent(new KeyboardEvent('keydown', { key }));
  await act(() => render(<Board />, document.body));
  press('1');
  document.body.toggleAttribute('inert', true);
  press('2');
  document.body.toggleAttribute('inert', false);
  press('3');
  await act(() => render(null, document.body));
  press('4');
  expect(pressedKeys).toEqual(['1', '3']);
});
