import { expect, test, vi } from 'vitest';
import { Linking } from '@/platform/linking';
import { openMap } from './openMap';

test('escapes special characters in an address, and ignores a missing map app', () => {
  const open = vi.spyOn(Linking, 'open').mockRejectedValue(new Error('no map'));
  openMap('72 & 74 Mesabi Trl #4 Goosefield, MN 55746');
  expect(open).toHaveBeenCalledWith('geo:0,0?q= 72 %26 74 Mesabi Trl %234 Goosefield, MN 55746');
});
