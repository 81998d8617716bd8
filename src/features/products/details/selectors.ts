/*
 * Builds the details of a product from the store and answers small questions about them. Most
 * selectors go through one shared memoized selector, which gathers the product, the customer's
 * pricing group, a remote setting and the chosen variant's shipping level, and passes them to
 * makeProductDetails. The details are null until the product is in the store and has a master
 * variant, so each reader of them supplies its own fallback. The selectors for loading, errors and
 * fulfillment read the products slice directly and work without details.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectPricingCustomerGroup } from '@/api/account/selectors';
import { HttpStatusCodes } from '@/api/http/status';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { AddToCartTypes } from '../addToCartTypes';
import { firstText } from '../record/attributes';
import { VARIANT_ATTRIBUTES_THAT_DISPLAY_SIZE_CHART } from '../record/variantAttributes';
import { selectChosenVariant, selectIsGiftCardChosen, selectProduct } from './chosenVariant';
import { makeProductDetails, type ProductDetails } from './productDetails';

const products = (state: RootState) => state.products;

/**
 * Reduces the chosen variant to a single text. Passing the variant itself to the memoized selector
 * would rebuild the details at each change of variant, even when the shipping level stays the
 * same.
 */
const selectChosenShippingLevel = (state: RootState, productId: string) =>
  firstText(selectChosenVariant(state, productId)?.newAttributes, 'shippingLevel');

/**
 * Creates a memoized selector for a component that shows one product. It only depends on those
 * parts of the chosen variant that appear in the details, so most choices don't change its result.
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

/**
 * The instance shared by the selectors here and in other modules. A component that needs a cache
 * of its own calls the factory instead.
 */
export const selectProductDetails = createSelectProductDetails();

/**
 * False also while the details are absent, so it doesn't prove that the product is something else.
 * The three selectors after it work the same way.
 */
export const selectIsGiftCard = (state: RootState, productId: string): boolean =>
  selectProductDetails(state, productId)?.isGiftCard ?? false;
export const selectIsStoreEvent = (state: RootState, productId: string): boolean =>
  selectProductDetails(state, productId)?.isEvent ?? false;
export const selectIsTypeSet = (state: RootState, productId: string): boolean =>
  selectProductDetails(state, productId)?.isSet ?? false;
export const selectIsRestrictedItem = (state: RootState, productId: string): boolean =>
  selectProductDetails(state, productId)?.isRestricted ?? false;
/**
 * True only for a drop-shipped product that can't be picked up in a store.
 */
export const selectIsDropShipOnlyItem = (state: RootState, productId: string): boolean =>
  selectProductDetails(state, productId)?.dropShipOnly ?? false;
/**
 * A maximum of 0 becomes null as well, so callers see either a usable limit or none.
 */
export const selectMaxQuantity = (state: RootState, productId: string): number | null =>
  selectProductDetails(state, productId)?.maximumOrderQuantity || null;
/**
 * The empty text means that there is no size chart, and the next selector depends on that.
 */
export const selectSizeChartId = (state: RootState, productId: string): string =>
  selectProductDetails(state, productId)?.sizeChartId ?? '';
export const selectHasSizeChart = (state: RootState, productId: string): boolean =>
  selectSizeChartId(state, productId) !== '';
/**
 * Having a chart isn't enough: the attribute group must also be one that displays it, so the chart
 * doesn't appear beside every picker.
 */
export const selectShouldShowSizeChart = (
  state: RootState,
  { productId, variantAttributeGroupId }: { productId: string; variantAttributeGroupId: string },
): boolean =>
  selectHasSizeChart(state, productId) &&
  VARIANT_ATTRIBUTES_THAT_DISPLAY_SIZE_CHART.includes(variantAttributeGroupId);
/** Despite its name, returns the badge itself. */
export const selectHasProductBadge = (
  state: RootState,
  { productId }: { productId: string },
): string | null => selectProductDetails(state, productId)?.productBadge || null;

/** Reviews are for a whole product, not for a single variant. */
export const selectProductReviewPreviewRowInfo = createSelector(
  selectProductDetails,
  (details): { productId: string; productName: string } | null =>
    details?.isVariant && details.name
      ? { productId: details.primarySKU, productName: details.name }
      : null,
);

/**
 * Tests for this id in the list of pending requests, so one product can be loading while another
 * isn't.
 */
export const selectIsPendingProductDetails = (state: RootState, productId: string): boolean =>
  products(state).isPending.includes(productId);
/**
 * Matches an error of any status. The selector below narrows this to products that weren't found.
 */
export const selectHasProductDetailsError = (state: RootState, productId: string): boolean =>
  products(state).errors.some(({ id }) => id === productId);
/** Whether the retailer doesn't have this product, or no longer has it. */
export const selectIsUnknownProduct = (state: RootState, productId: string): boolean =>
  products(state).errors.some(
    ({ id, status }) => id === productId && status === HttpStatusCodes.NOT_FOUND,
  );
/** Whether any product is loading. */
export const selectIsPendingProductGet = (state: RootState): boolean =>
  products(state).isPending.length > 0;

/**
 * Shipping applies until a method has been stored for this product.
 */
export const selectSelectedFulfillmentMethod = (state: RootState, productId: string) =>
  own(products(state).selectedFulfillmentMethod, productId) ?? AddToCartTypes.SHIP;
/**
 * A single flag for the whole slice, not one for each product.
 */
export const selectIsShippingGiftCard = (state: RootState) => products(state).isShippingGiftCard;
export const selectIsPendingSubmitNotificationForm = (state: RootState) =>
  products(state).isPendingSubmitNotificationForm;
