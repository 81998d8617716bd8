import { selectHasQuorvelPremiereVisa, selectHasQuorvelVisa } from '@/api/account/selectors';
import { timeSince } from '@/core/dates/today';
import type { RootState } from '@/core/store/state';
import { selectProductDetails } from '@/features/products/details/selectors';

/**
 * The message for other shoppers while a product is reserved for holders of the retailer's card.
 * Returns "" for card holders, and before and after that time.
 */
function dropMessage(state: RootState, start?: string, end?: string, text?: string): string {
  if (selectHasQuorvelVisa(state) || selectHasQuorvelPremiereVisa(state)) return '';
  const isReserved = timeSince(start, 'millisecond') > 0 && timeSince(end, 'millisecond') < 0;
  return isReserved && text ? text : '';
}

export function selectProductDropMessage(state: RootState, productId: string): string {
  const product = selectProductDetails(state, productId);
  return dropMessage(
    state,
    product?.productDropStart,
    product?.productDropEnd,
    product?.productDropAppText,
  );
}
