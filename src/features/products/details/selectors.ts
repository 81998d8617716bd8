import { createSelector } from '@reduxjs/toolkit';
import { selectPricingCustomerGroup } from '@/api/account/selectors';
import { HttpStatusCodes } from '@/api/http/status';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { AddToCartTypes } from '@/features/cart/addToCartTypes';
import { firstText } from '../record/attributes';
import { VARIANT_ATTRIBUTES_THAT_DISPLAY_SIZE_CHART } from '../record/variantAttributes';
import { selectChosenVariant, selectIsGiftCardChosen, selectProduct } from './chosenVariant';
import { makeProductDetails, type ProductDetails } from './productDetails';

const products = (state: RootState) => state.products;

const selectChosenShippingLevel = (state: RootState, productId: string) =>
  firstText(selectChosenVariant(state, productId)?.newAttributes, 'shippingLevel');

/**
 * A selector with a memory of its own, for a component that shows one product. It depends on no
 * more of the chosen variant than the details tell, so that most choices leave them as they are.
 */
export const createSelectProductDetails = () =>
  createSelector(
    selectProduct,
    (_: RootState, productId: string) => productId,
    selectPricingCustomerGroup,
    (state: RootState) => state.remoteConfig.config.largeItemShippingDisabled,
    selectIsGiftCardChosen,
    selectChosenShippingLevel,
    (
      product,
      productId,
      pricingGroup,
      largeItemShippingDisabled,
      isGiftCard,
      chosenShippingLevel,
    ): ProductDetails | null =>
      product
        ? makeProductDetails(product, {
            productId,
            pricingGroup,
            largeItemShippingDisabled,
            isGiftCard,
            chosenShippingLevel,
          })
        : null,
  );

export const selectProductDetails = createSelectProductDetails();

export const selectIsGiftCard = (state: RootState, productId: string): boolean =>
  selectProductDetails(state, productId)?.isGiftCard ?? false;
export const selectIsStoreEvent = (state: RootState, productId: string): boolean =>
  selectProductDetails(state, productId)?.isEvent ?? false;
export const selectIsTypeSet = (state: RootState, productId: string): boolean =>
  selectProductDetails(state, productId)?.isSet ?? false;
export const selectIsRestrictedItem = (state: RootState, productId: string): boolean =>
  selectProductDetails(state, productId)?.isRestricted ?? false;
export const selectIsDropShipOnlyItem = (state: RootState, productId: string): boolean =>
  selectProductDetails(state, productId)?.dropShipOnly ?? false;
export const selectMaxQuantity = (state: RootState, productId: string): number | null =>
  selectProductDetails(state, productId)?.maximumOrderQuantity || null;
export const selectSizeChartId = (state: RootState, productId: string): string =>
  selectProductDetails(state, productId)?.sizeChartId ?? '';
export const selectHasSizeChart = (state: RootState, productId: string): boolean =>
  selectSizeChartId(state, productId) !== '';
export const selectShouldShowSizeChart = (
  state: RootState,
  { productId, variantAttributeGroupId }: { productId: string; variantAttributeGroupId: string },
): boolean =>
  selectHasSizeChart(state, productId) &&
  VARIANT_ATTRIBUTES_THAT_DISPLAY_SIZE_CHART.includes(variantAttributeGroupId);
/** Gives the badge, in spite of its name. */
export const selectHasProductBadge = (
  state: RootState,
  { productId }: { productId: string },
): string | null => selectProductDetails(state, productId)?.productBadge || null;

/** Reviews belong to the product that a variant is of. */
export const selectProductReviewPreviewRowInfo = createSelector(
  selectProductDetails,
  (details): { productId: string; productName: string } | null =>
    details?.isVariant && details.name
      ? { productId: details.primarySKU, productName: details.name }
      : null,
);

export const selectIsPendingProductDetails = (state: RootState, productId: string): boolean =>
  products(state).isPending.includes(productId);
export const selectHasProductDetailsError = (state: RootState, productId: string): boolean =>
  products(state).errors.some(({ id }) => id === productId);
/** Whether the retailer has no such product, or no longer. */
export const selectIsUnknownProduct = (state: RootState, productId: string): boolean =>
  products(state).errors.some(
    ({ id, status }) => id === productId && status === HttpStatusCodes.NOT_FOUND,
  );
/** Whether any product is loading. */
export const selectIsPendingProductGet = (state: RootState): boolean =>
  products(state).isPending.length > 0;

export const selectSelectedFulfillmentMethod = (state: RootState, productId: string) =>
  own(products(state).selectedFulfillmentMethod, productId) ?? AddToCartTypes.SHIP;
export const selectIsShippingGiftCard = (state: RootState) => products(state).isShippingGiftCard;
export const selectIsPendingSubmitNotificationForm = (state: RootState) =>
  products(state).isPendingSubmitNotificationForm;
