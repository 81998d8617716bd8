/*
 * Turns the causes into a single message for the shopper.
 */
import type { RootState } from '@/core/store/state';
import { selectCartRequirementsWithMessages } from '@/features/cart/readiness/selectors';

const REDEEMED_OFFERS =
  'One or more offers in your cart have already been redeemed. Please remove them to continue.';

/** Says what the cart is missing. */
export function selectMissingMessage(state: RootState, causes: string[]): string {
  if (causes.includes('invalid.redeemedOffers')) return REDEEMED_OFFERS;
  // The order of the requirements decides, not that of `causes`. Requirements without a message
  // are passed over, so the general text below can result.
  const told = selectCartRequirementsWithMessages(state).find(
    ({ type, message }) => message && causes.includes(type),
  );
  return told?.message ?? 'Check missing required field for checkout';
}
