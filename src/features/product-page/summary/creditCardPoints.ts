import { selectHasQuorvelPremiereVisa } from '@/api/account/selectors';
import { toCents } from '@/core/format/money';
import type { RootState } from '@/core/store/state';
import { StringUtility } from '@/core/text/StringUtility';
import { selectIsGiftCard } from '@/features/products/details/selectors';
import { selectSelectedVariantPriceValue } from '@/features/products/details/variantSelectors';

interface Purchase {
  productId: string;
  quantity: number;
  /** In dollars; only used for gift cards. */
  giftCardValue: number;
}

/** The points that the customer's credit card earns per dollar. */
function selectCreditCardPointValue(state: RootState): number {
  const card = state.settings.visaInfoSettings;
  const points = selectHasQuorvelPremiereVisa(state)
    ? card?.premierCardholderPoints
    : card?.visaCardholderPoints;
  return points ?? 0;
}

/** The number of points that a card holder earns with the chosen variant. */
export function selectCreditCardPoints(
  state: RootState,
  { productId, quantity, giftCardValue }: Purchase,
): string {
  const price = selectIsGiftCard(state, productId)
    ? giftCardValue
    : selectSelectedVariantPriceValue(state, productId);
  // Calculate in cents, because rounding errors in dollar amounts could lose a point.
  const cents = toCents(price) * quantity;
  return StringUtility.integerToString(
    Math.floor((cents * selectCreditCardPointValue(state)) / 100),
  );
}
