/*
 * Reports the steps of a return to analytics: its start, leaving it, a missing exchange variant, a
 * failed submission and a successful one. Each function logs a single event and returns nothing.
 */
import { AppAnalytics } from '@/core/reports/analytics';
import type { ReturnLine } from './models';

export const beginReturnsAndExchangesEvent = (): void =>
  AppAnalytics.logEvent({ event: 'begin_returns_and_exchanges' });

export const returnsExchangesExitEvent = (): void =>
  AppAnalytics.logEvent({ event: 'returns_exchanges_exit' });

export const returnsNoExchangeVariantsEvent = (
  user_action: 'previous' | 'refund instead' | 'replace',
): void => AppAnalytics.logEvent({ event: 'returns_exchanges_no_exchange_variants', user_action });

export const submitReturnErrorEvent = (error_message: string): void =>
  AppAnalytics.logEvent({ event: 'returns_exchanges_submit_error', error_message });

export function submitReturnsAndExchangesEvent(items: ReturnLine[]): void {
  // Adds up quantities, not lines, and gives 0 if no line has the type. One RETURN line of 3
  // pieces thus adds 3 here, but 1 to `number_of_products`.
  const piecesOf = (type: ReturnLine['type']) =>
    items
      .filter((item) => item.type === type)
      .reduce((pieces, { quantity }) => pieces + quantity, 0);
  AppAnalytics.logEvent({
    event: 'submit_returns_and_exchanges',
    number_of_products: items.length,
    number_of_exchanges: piecesOf('EXCHANGE'),
    number_of_returns: piecesOf('RETURN'),
  });
}
