import { afterEach, expect, it } from 'vitest';
import { Scope } from '../../base/scope';
import { closeTopPopup, drawnPopups, openPopup, openPopups, removePopup } from './stack';

afterEach(() => drawnPopups.peek().forEach(removePopup));

it('answers once, with the first answer, and is then no longer open', async () => {
  let answer = (_: number) => {};
  const popup = openPopup<number>(close => {
    answer = close;
    return null;
  });
  drawnPopups.peek()[0]!.view();
  answer(7);
  answer(8);
  expect(openPopups.value).toHaveLength(0);
  expect(await popup).toBe(7);
});

it('gives a press on back to the top popup, which takes it even when it may not be closed', async () => {
  const below = openPopup(() => null);
  openPopup(() => null, { closeable: false });
  expect(closeTopPopup()).toBe(true);
  expect(openPopups.value).toHaveLength(2);

  openPopups.value.at(-1)!.dismiss();
  expect(closeTopPopup()).toBe(true);
  expect(await below).toBeUndefined();
  expect(closeTopPopup()).toBe(false);
});

it('closes with the scope it belongs to, also one that has already ended', async () => {
  const scope = new Scope();
  const popup = openPopup(() => null, { scope, closeable: false });
  scope.close();
  expect(await popup).toBeUndefined();
  expect(await openPopup(() => null, { scope })).toBeUndefined();
  expect(openPopups.value).toHaveLength(0);
});
