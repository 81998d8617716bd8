import { createAction } from '@reduxjs/toolkit';

/**
 * A customer's session has ended or become another customer's. Each slice with something personal
 * that `clearUserState` leaves alone resets it here:
 *
 *   extraReducers: (builder) => builder.addCase(shopperChanged, () => initialState)
 */
export const shopperChanged = createAction('shopperChanged');

/** Another customer than the last one has signed in: what outlives a sign-out is reset here. */
export const otherCustomerSignedIn = createAction('otherCustomerSignedIn');
