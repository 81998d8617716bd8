import { createSelector } from '@reduxjs/toolkit';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { isGiftCardProduct, variantOfSku } from '../record/attributes';
import type { ProductModel, ProductVariant } from '../record/models';
import { buildVariantAttributeId } from '../record/variantAttributes';
import type { VariantSelection } from '../state/variantPreparation';

const GIFT_CARD_DESIGN = 'giftCardDesign';

export const selectProduct = (state: RootState, productId: string): ProductModel | undefined =>
  own(state.products.products, productId);

/** The shopper's choices for a product; undefined until it has loaded once. */
export const selectVariant = (state: RootState, productId: string): VariantSelection | undefined =>
  own(state.products.selectedVariants, productId);

function chosenSku(product?: ProductModel, selection: VariantSelection = {}): string {
  if (!product) return '';
  // The design of a gift card doesn't determine its variant.
  const ignored = isGiftCardProduct(product) ? ['', GIFT_CARD_DESIGN] : [''];
  const keys = product.variationAttributes
    .map(({ id }) => id)
    .filter((id) => !ignored.includes(id));
  const chosen = product.variants.find(({ newAttributes }) =>
    keys.every(
      (key) => buildVariantAttributeId(key, own(newAttributes, key)) === own(selection, key),
    ),
  );
  return chosen?.sku ?? '';
}

/**
 * The SKU of the variant with all of the shopper's choices; "" if a choice is missing or there is
 * no such variant.
 */
export const selectValidSelectedVariantId = createSelector(selectProduct, selectVariant, chosenSku);

export const selectChosenVariant = (
  state: RootState,
  productId: string,
): ProductVariant | undefined =>
  variantOfSku(selectProduct(state, productId), selectValidSelectedVariantId(state, productId));

export const selectIsGiftCardChosen = (state: RootState, productId: string): boolean =>
  isGiftCardProduct(
    selectProduct(state, productId),
    selectValidSelectedVariantId(state, productId),
  );
