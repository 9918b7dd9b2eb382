// @vitest-environment happy-dom
import { render } from 'preact';
import { act } from 'preact/test-utils';
import { afterEach, expect, it } from 'vitest';
import { writtenIn } from '../kit/writing';
import { openTestSession } from '../session/testSession';
import { LetterCase } from './LetterCase';
import { WordPuzzleRound } from './round';

afterEach(() => render(null, document.body));

it.each([
  ['en', 'ArrowLeft', 3],
  ['en', 'ArrowRight', 5],
  // Hebrew boards begin on the right.
  ['he', 'ArrowLeft', 5],
  ['he', 'ArrowRight', 3],
  ['he', 'ArrowDown', 7],
])('on a board in "%s", %s moves from the middle to cell %i', async (language, key, cell) => {
  const level = { language, text: [], words: [], size: 3, letters: [...'abcdefghi'] };
  const { round } = await openTestSession(
    'wordPuzzle',
    level,
    (session, opened) => new WordPuzzleRound(session, opened),
  );
  await act(() =>
    render(
      <div {...writtenIn(language)}>
        <LetterCase round={round()} />
      </div>,
      document.body,
    ),
  );
  const focused = () => document.activeElement as HTMLElement;
  document.querySelector<HTMLElement>('[data-testid="wordPuzzleLetter4"]')!.focus();
  focused().dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
  expect(focused().dataset.testid).toBe(`wordPuzzleLetter${cell}`);
});
