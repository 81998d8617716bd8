import { beforeEach, expect, it, vi } from 'vitest';
import { guarded, optionalModule } from './optionalModule';

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  return () => vi.restoreAllMocks();
});

it('tries to load a missing library once, warns once and returns undefined', () => {
  const load = vi.fn((): string => {
    throw new Error('not in this build');
  });
  const library = optionalModule('The library', load);
  expect(load).not.toHaveBeenCalled();
  expect([library(), library()]).toEqual([undefined, undefined]);
  expect(load).toHaveBeenCalledTimes(1);
  expect(console.warn).toHaveBeenCalledTimes(1);
});

it.each([
  [
    'throws',
    () => {
      throw new Error('broken');
    },
  ],
  ['rejects', () => Promise.reject(new Error('broken'))],
])('warns and returns undefined if a call %s', async (_, call) => {
  await expect(guarded('The service', call)).resolves.toBeUndefined();
  expect(console.warn).toHaveBeenCalledTimes(1);
});
