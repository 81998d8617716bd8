/*
 * Builds the configuration for the financing service from the cart and the account.
 * `createSelector` keeps the result until one of these two inputs changes, so callers get the same
 * object in between. Order totals become text with two decimals, while item prices are passed on
 * as they are.
 */
import { createSelector } from '@reduxjs/toolkit';
import { selectAccountInfo } from '@/api/account/selectors';
import { EnvironmentConfig } from '@/core/config/environment';
import type { CartAddressModel } from '@/features/cart/models';
import { selectCartDetails } from '@/features/cart/selectors';

const { SKEPS_MERCHANT_ID, SKEPS_STORE_ID } = EnvironmentConfig;

/**
 * 33.8 becomes "33.80"; a missing amount stays undefined rather than turning into "0.00".
 */
const inText = (amount?: number | null) => amount?.toFixed(2);

/**
 * A missing address still gives an object, with each field undefined, so the billing and shipping
 * details keep their shape.
 */
const addressOf = (address?: CartAddressModel | null) => ({
  firstName: address?.firstName,
  lastName: address?.lastName,
  streetAddress: address?.address1,
  city: address?.city,
  phoneNumber: address?.phone,
  state: address?.stateCode,
  zipcode: address?.zip,
});

/** The cart in the format of the financing service. */
export const selectSliceCartConfig = createSelector(
  selectCartDetails,
  selectAccountInfo,
  (cart, account) => ({
    mode: 'modal',
    merchantId: SKEPS_MERCHANT_ID,
    storeId: SKEPS_STORE_ID,
    cartAmount: inText(cart?.orderTotal),
    cartDetails: {
      items: cart?.items.map(({ name, unitPrice, sku }) => ({
        itemName: name,
        itemValue: unitPrice,
        SKU: sku,
      })),
      shipping: inText(cart?.shippingTotal),
      taxes: inText(cart?.taxTotal),
    },
    customerDetails: {
      firstName: account?.firstName,
      lastName: account?.lastName,
      email: account?.email,
      phoneNumber: '',
      dob: '',
      streetAddress: '',
      city: '',
      state: '',
      zipcode: '',
    },
    billingDetails: addressOf(cart?.billingAddress),
    shippingDetails: addressOf(cart?.shippingAddress),
  }),
);
