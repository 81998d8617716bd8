/*
 * Turns the shopper's current choices for one product into ordering decisions and the texts that
 * go with them. The selectors work from the state and a product id, combine the chosen variant
 * with the product's details, and store nothing themselves. For gift cards, the chosen delivery
 * method and the entered email address decide whether a recipient is lacking. Both the message
 * about missing options and the check for valid order options rely on that answer, so the two
 * agree about it. Other products skip the gift card rules.
 */
import { createSelector } from '@reduxjs/toolkit';
import { ValidationRegex } from '@/core/constants/validation';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { capitalizeFirstLetter } from '@/core/text/capitalize';
import { convertToSentence } from '@/core/text/lists';
import { parseAttributeGroupName } from '@/core/text/StringUtility';
import { GiftCardDeliveryMethods } from '../giftCards';
import { masterVariant } from '../record/attributes';
import { VariantAttributeKeys } from '../record/variantAttributes';
import { DEFAULT_GIFT_CARD_SELECTIONS } from '../state/slice';
import {
  selectChosenVariant,
  selectIsGiftCardChosen,
  selectProduct,
  selectValidSelectedVariantId,
  selectVariant,
} from './chosenVariant';
import { selectProductDetails } from './selectors';
import { selectDeliveryMethod, selectHasCustomAmount } from './variantSelectors';

const { DELIVERY_METHOD, DENOMINATION } = VariantAttributeKeys;

/** What the shopper has entered for a gift card on its product page. */
export const selectGiftCardSelections = createSelector(
  (state: RootState, productId: string) =>
    own(state.products.giftCardSelections, productId) ?? DEFAULT_GIFT_CARD_SELECTIONS,
  ({ giftCardOptionId = '', emailDeliveryDate = '', recipientEmail = '', message = '' }) => ({
    giftCardOptionId,
    emailDeliveryDate,
    recipientEmail,
    message,
    value: 0,
  }),
);

/** Emailed gift cards need a valid email address. */
const lacksRecipient = (state: RootState, productId: string): boolean =>
  selectDeliveryMethod(state, productId) === GiftCardDeliveryMethods.EMAIL &&
  !ValidationRegex.emailMatch.test(selectGiftCardSelections(state, productId).recipientEmail);

function missingOptions(state: RootState, productId: string): string[] {
  const selection = selectVariant(state, productId);
  // An attribute without an id can't be looked up in the selection, so it never counts as missing.
  // Without a product the list is empty.
  const open = (selectProduct(state, productId)?.variationAttributes ?? []).filter(
    ({ id }) => id && !own(selection, id),
  );
  // Names that parse to an empty text are dropped, so they leave no gap in the sentence built from
  // this list.
  const namesOf = (attributes: typeof open) =>
    attributes.map(({ name }) => parseAttributeGroupName(name)).filter(Boolean);
  if (!selectIsGiftCardChosen(state, productId)) return namesOf(open);
  // For gift cards an open denomination is called "Amount", and an open delivery method isn't
  // listed. With "Email" chosen, no denomination and no valid address, the result is "Amount"
  // followed by "gift card email recipient".
  return [
    ...namesOf(open.filter(({ id }) => id !== DELIVERY_METHOD && id !== DENOMINATION)),
    ...(open.some(({ id }) => id === DENOMINATION) ? ['Amount'] : []),
    ...(lacksRecipient(state, productId) ? ['gift card email recipient'] : []),
  ];
}

export const UNAVAILABLE_SELECTION = 'Current selection is unavailable';

/** Says what the shopper still has to choose before ordering. */
export function selectMissingOptionsMessage(state: RootState, productId: string): string {
  const missing = convertToSentence(missingOptions(state, productId), 'and');
  // An empty sentence means that no option is left to name, so the message is about the
  // combination as a whole.
  return missing
    ? `${capitalizeFirstLetter(missing)} must be selected above`
    : UNAVAILABLE_SELECTION;
}

const LARGEST_LIMIT_SHOWN = 10;

const isLimit = (value: unknown): value is number => typeof value === 'number' && value !== 0;

export function selectMaxQuantityString(
  state: RootState,
  { productId, effectiveMaxQuantity }: { productId: string; effectiveMaxQuantity?: number | null },
): string | null {
  const details = selectProductDetails(state, productId);
  // The first usable number wins, not the smaller one, and 0 counts as no limit. With 0 and a
  // maximum of 5 the limit is 5. With 12 and a maximum of 5 it is 12, which is above the largest
  // limit shown, so the result is null.
  const limit = [effectiveMaxQuantity, details?.maximumOrderQuantity].find(isLimit);
  return details && limit && limit <= LARGEST_LIMIT_SHOWN ? `Quantity (limit ${limit})` : null;
}

const DEFAULT_GIFT_CARD_VALUE = 25;

/** The amount of a gift card in dollars; the default for a custom amount. */
export function selectGiftCardValueFromVariant(state: RootState, productId: string): number {
  if (selectHasCustomAmount(state, productId)) return DEFAULT_GIFT_CARD_VALUE;
  const variant = selectChosenVariant(state, productId);
  // A price of 0 is skipped just like a missing one, so a variant with a list price of 0 and a
  // price of 50 gives 50.
  return variant?.listPrice || variant?.price || DEFAULT_GIFT_CARD_VALUE;
}

/**
 * Products other than gift cards pass at once, even with options still open. A gift card needs a
 * valid variant, a positive value and, if it is emailed, a valid address.
 */
export const selectHasValidOrderOptions = (state: RootState, productId: string): boolean =>
  !selectIsGiftCardChosen(state, productId) ||
  (selectValidSelectedVariantId(state, productId) !== '' &&
    selectGiftCardValueFromVariant(state, productId) > 0 &&
    !lacksRecipient(state, productId));

export const selectIsProductShippable = (state: RootState, productId: string): boolean => {
  const options = masterVariant(selectProduct(state, productId))?.newAttributes?.buyingOptions;
  // One match is enough. Without a master variant or buying options nothing matches, and the
  // product counts as not shippable.
  return ['shiptoonly', 'normal'].some((option) => options?.includes(option));
};

export function selectAssortedSkuContent(state: RootState, productId: string): string | null {
  const assortedSkus = selectProductDetails(state, productId)?.assortedSkus;
  return assortedSkus ? `${assortedSkus} randomly picked - includes 1 per order.` : null;
}
