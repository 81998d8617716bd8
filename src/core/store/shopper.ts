import { createAction } from '@reduxjs/toolkit';

/**
 * A customer's session has ended or become another customer's. Each slice with something personal
 * that `clearUserState` leaves alone resets it here:
 *
 *   extraReducers: (builder) => builder.addCase(shopperChanged, () => initialState)
 */
export const shopperChanged = createAction('shopperChanged');

/**
 * Somebody else uses the app now: the customer has signed out, or another one has signed in. What
 * was typed or begun is reset here. It is kept when a guest signs in, and when a customer whose
 * session was lost signs in again.
 */
export const shopperReplaced = createAction('shopperReplaced');

/**
 * The last customer of this phone won't be back: another one has signed in, or the account was
 * deleted. What outlives a sign-out is reset here.
 */
export const lastCustomerForgotten = createAction('lastCustomerForgotten');
