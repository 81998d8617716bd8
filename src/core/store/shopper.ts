import { createAction } from '@reduxjs/toolkit';

/**
 * Dispatched when a customer's session ends or another customer takes over. Slices with personal
 * data that `clearUserState` doesn't reset must reset it here:
 *
 *   extraReducers: (builder) => builder.addCase(shopperChanged, () => initialState)
 */
export const shopperChanged = createAction('shopperChanged');

/**
 * Dispatched when a customer signs out or another one signs in. Reset drafts and unfinished forms
 * here. They stay when a guest signs in, and when a customer signs in again after losing the
 * session.
 */
export const shopperReplaced = createAction('shopperReplaced');

/**
 * Dispatched when another customer signs in or the account is deleted. Reset data here that a
 * sign-out leaves in place.
 */
export const lastCustomerForgotten = createAction('lastCustomerForgotten');
