/*
 * Checks how `hitSlop` fills in sides, and how the opaque entries of `Colors` are written.
 */
import { expect, test } from 'vitest';
import { Colors } from './colors';
import { hitSlop } from './spacing';

test('`hitSlop` fills in missing sides like a CSS shorthand', () => {
  expect(hitSlop(8)).toEqual({ top: 8, right: 8, bottom: 8, left: 8 });
  expect(hitSlop(24, 0)).toEqual({ top: 24, right: 0, bottom: 24, left: 0 });
  expect(hitSlop(10, 20, 30)).toEqual({ top: 10, right: 20, bottom: 30, left: 20 });
  expect(hitSlop(18, 0, 18, 12)).toEqual({ top: 18, right: 0, bottom: 18, left: 12 });
});

test('opaque colors have six digits, so that two digits of alpha can follow', () => {
  // Colors in `rgba(` notation carry their own alpha and are left out. A short form such as `#fff`
  // would fail.
  const opaque = Object.values(Colors).filter((color) => !color.startsWith('rgba('));
  for (const color of opaque) expect(color).toMatch(/^#[0-9a-f]{6}$/i);
});
