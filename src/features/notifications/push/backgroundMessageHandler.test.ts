/*
 * Checks which links in a push message get opened. The https page and the cart pass, while plain
 * http, a payment result, foreign schemes and values that aren't strings open nothing.
 */
import { expect, test, vi } from 'vitest';
import { Linking } from '@/platform/linking';
import { backgroundMessageHandler } from './backgroundMessageHandler';

const open = vi.spyOn(Linking, 'open').mockResolvedValue();

test.each([
  ['https://quorvel.example/p/100001', 1],
  ['http://quorvel.example/p/100001', 0],
  ['quorvel://cart', 1],
  ['quorvel://payment?redirectResult=X6XtfGC3', 0],
  ['tel:18005550100', 0],
  ['mailto:help@quorvel.example', 0],
  ['intent://scan/#Intent;scheme=zxing;end', 0],
  ['javascript:alert(1)', 0],
  [['https://quorvel.example'], 0],
  [undefined, 0],
])('a message with the link %s opens %i pages', async (url, times) => {
  // One spy serves all rows, so calls from earlier rows must not count.
  open.mockClear();
  await backgroundMessageHandler({ data: { url } });
  expect(open).toHaveBeenCalledTimes(times);
});
