import type { RootState } from '@/core/store/state';
import { StringUtility } from '@/core/text/StringUtility';
import { selectCreditCardPointValue } from '@/features/content/settings/cardPoints';
import { selectIsGiftCard } from '@/features/products/details/selectors';
import { selectSelectedVariantPriceValue } from '@/features/products/details/variantSelectors';

interface Purchase {
  productId: string;
  quantity: number;
  /** In dollars; counts for gift cards alone. */
  giftCardValue: number;
}

/** The points that a card holder earns with the chosen variant. */
export function selectCreditCardPoints(
  state: RootState,
  { productId, quantity, giftCardValue }: Purchase,
): string {
  const price = selectIsGiftCard(state, productId)
    ? giftCardValue
    : selectSelectedVariantPriceValue(state, productId);
  // Dollars with cents would lose a point here and there.
  const cents = Math.round(100 * price) * quantity;
  return StringUtility.integerToString(
    Math.floor((cents * selectCreditCardPointValue(state)) / 100),
  );
}
