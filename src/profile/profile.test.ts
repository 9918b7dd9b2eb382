import { expect, it } from 'vitest';
import { isProfileSetUp, profile, readName } from './profile';

it.each([
  ['  Ann ', 'Ann'],
  ['🦉', '🦉'],
  ['   ', undefined],
  // Characters without a width.
  ['\u200b\u2060', undefined],
])('"%s" typed as a name is kept as %s', (typed, kept) => {
  expect(readName(typed)).toBe(kept);
});

it('a picture or a name makes a profile', async () => {
  expect(isProfileSetUp(profile.value)).toBe(false);
  await profile.update({ userName: 'A' });
  expect(isProfileSetUp(profile.value)).toBe(true);
  await profile.update({ userName: ' VimzoPlayer5678 ' });
  expect(isProfileSetUp(profile.value)).toBe(false);
  await profile.update({ profileImageSourceTypEnum: 'assets' });
  expect(isProfileSetUp(profile.value)).toBe(true);
});
