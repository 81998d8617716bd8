import { createAction } from '@reduxjs/toolkit';

/** Removes the cart from the screens, because the next one belongs to another shopper. */
export const clearUserCartState = createAction('cart/clearUserCartState');
