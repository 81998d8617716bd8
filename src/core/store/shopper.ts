import { type ActionReducerMapBuilder, type CaseReducer, createAction } from '@reduxjs/toolkit';

/**
 * The app forgets a shopper in steps, and each step goes further than the one before:
 *
 * - `userState`: a guest session has started, or a customer's session has ended. Dispatched by
 *   `clearUserState`.
 * - `customer`: a customer's session has ended, whatever the reason. This is the step for personal
 *   data, unless another one fits better.
 * - `drafts`: a customer has signed out, or another one has signed in. Drafts and unfinished forms
 *   stay when a guest signs in, and when a customer signs in again after losing the session.
 * - `leftovers`: another customer has signed in, or the account was deleted. This is the step for
 *   data that a sign-out leaves in place.
 */
type Step = 'userState' | 'customer' | 'drafts' | 'leftovers';

export const shopperForgotten = createAction<Step>('shopperForgotten');

/**
 * Resets a slice when the shopper is forgotten:
 *
 *   extraReducers: (builder) => onShopperForgotten(builder, { customer: () => initialState })
 */
export function onShopperForgotten<State>(
  builder: ActionReducerMapBuilder<State>,
  resets: Partial<Record<Step, CaseReducer<State>>>,
): void {
  builder.addCase(shopperForgotten, (state, action) => resets[action.payload]?.(state, action));
}
