/*
 * Checks that the event for a submitted return counts lines and pieces separately: 3 lines, with 2
 * pieces to exchange and 1 + 3 = 4 to return.
 */
import { expect, test, vi } from 'vitest';
import { AppAnalytics } from '@/core/reports/analytics';
import { submitReturnsAndExchangesEvent } from './events';
import type { ReturnLine } from './models';

test('reports a return with its number of lines and the quantities of returns and exchanges', () => {
  // The empty implementation keeps the call from reaching the real analytics while its argument is
  // recorded.
  const logged = vi.spyOn(AppAnalytics, 'logEvent').mockImplementation(() => {});
  const lines: [ReturnLine['type'], quantity: number][] = [
    ['EXCHANGE', 2],
    ['RETURN', 1],
    ['RETURN', 3],
  ];
  submitReturnsAndExchangesEvent(
    lines.map(([type, quantity]) => ({
      type,
      quantity,
      sku: '1',
      newSku: null,
      reasonCode: 'other',
      note: '',
      isDefective: false,
    })),
  );
  expect(logged).toHaveBeenCalledWith({
    event: 'submit_returns_and_exchanges',
    number_of_products: 3,
    number_of_exchanges: 2,
    number_of_returns: 4,
  });
});
