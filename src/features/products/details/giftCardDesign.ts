/*
 * Finds the picture design of a gift card and builds its image URL. A mailed card takes the design
 * from the chosen variant's picture; otherwise the shopper's choice applies, then the product's
 * first design and finally a generic one.
 */
import { selectQuorvelImagePrefix } from '@/core/remote-config/selectors';
import type { RootState } from '@/core/store/state';
import { GiftCardDeliveryMethods } from '../giftCards';
import { buildImageUrl, getGiftCardImagePrefix } from '../record/images';
import { selectChosenVariant } from './chosenVariant';
import { selectGiftCardSelections } from './orderOptions';
import { selectDeliveryMethod, selectGiftCardDesigns } from './variantSelectors';

const ANY_DESIGN = 'EGC_GenericCard';

/** For a mailed gift card, the design is part of the picture's URL. */
function mailedDesign(state: RootState, productId: string): string | undefined {
  if (selectDeliveryMethod(state, productId) !== GiftCardDeliveryMethods.MAIL) return undefined;
  const [picture = ''] = selectChosenVariant(state, productId)?.images ?? [];
  // Takes what follows the folder up to the query: a picture ending in "plastic?wid=9" gives
  // "plastic". Undefined if the URL has another form, which lets the next source apply.
  return /\/Quorvel\/([^?]+)/.exec(picture)?.[1];
}

/** The design that the shopper has chosen, or the product's first one. */
function emailedDesign(state: RootState, productId: string): string | undefined {
  const designs = selectGiftCardDesigns(state, productId);
  const { giftCardOptionId } = selectGiftCardSelections(state, productId);
  // A chosen design that this product doesn't offer is ignored.
  return designs.includes(giftCardOptionId) ? giftCardOptionId : designs[0];
}

export const selectGiftCardDesign = (state: RootState, productId: string): string =>
  mailedDesign(state, productId) ?? emailedDesign(state, productId) ?? ANY_DESIGN;

export const selectGiftCardDesignUrl = (state: RootState, designId: string): string =>
  buildImageUrl(getGiftCardImagePrefix(selectQuorvelImagePrefix(state)), designId);
