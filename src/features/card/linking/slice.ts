/*
 * Holds the progress and the errors of linking and unlinking the card. The operations drive it:
 * `reactions` is told which field marks an operation as pending and which takes its error, and the
 * extra handlers keep the refused form and the overwrite flag in step with that.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import { deleteAccount } from '@/features/account/deleteAccount';
import type { LinkForm } from './api';
import { linkCustomerWithCardAccount, linkOverwriteCustomerWithCardAccount } from './operations';
import { finishLinking } from './resumeLinking';
import { unlinkCustomerWithCardAccount } from './unlinking/operations';

interface BankCustomersState {
  isPending: boolean;
  error: HttpErrorResponseModel | null;
  /** The data of the failed attempt, in case the shopper wants to link the card anyway. */
  refusedForm: LinkForm | null;
  /** The attempt to link the card anyway has failed too. */
  hasOverwriteFailed: boolean;
  isPendingUnlink: boolean;
  unlinkError: HttpErrorResponseModel | null;
}

const NO_LINK = { isPending: false, error: null, refusedForm: null, hasOverwriteFailed: false };

const initialState: BankCustomersState = { ...NO_LINK, isPendingUnlink: false, unlinkError: null };

declare module '@/core/store/state' {
  interface RootState {
    bankCustomers: BankCustomersState;
  }
}

/**
 * Leaves the unlink fields as they are, so clearing a failed link doesn't hide an unlinking that
 * is still running.
 */
const clearLink = (state: BankCustomersState) => ({ ...state, ...NO_LINK });

const slice = createSlice({
  name: 'bankCustomers',
  initialState,
  reducers: {
    clearBankCustomersState: clearLink,
    forgetRefusedForm: (state) => {
      state.refusedForm = null;
    },
  },
  extraReducers: reactions((on, builder) => {
    // Only the `customer` reset drops the unlink fields as well.
    onShopperForgotten(builder, { userState: clearLink, customer: () => initialState });

    const marks = { pending: 'isPending', error: 'error' } as const;
    on(linkCustomerWithCardAccount, marks)
      .pending((state) => {
        state.refusedForm = null;
        state.hasOverwriteFailed = false;
      })
      .rejected((state, _, { payload }) => {
        state.refusedForm = payload;
      });
    // The form is forgotten as soon as the second attempt starts, and a failure doesn't bring it
    // back. What remains then is `hasOverwriteFailed`.
    on(linkOverwriteCustomerWithCardAccount, marks)
      .pending((state) => {
        state.refusedForm = null;
      })
      .rejected((state) => {
        state.hasOverwriteFailed = true;
      });
    on(unlinkCustomerWithCardAccount, { pending: 'isPendingUnlink', error: 'unlinkError' });
    // Shares the pending field with the button's own unlinking, but names no error field, so
    // `unlinkError` stays untouched.
    on(finishLinking, { pending: 'isPendingUnlink' });
    // Deleting the account unlinks the card too.
    on(deleteAccount, { pending: 'isPendingUnlink' });
  }),
});

export const { clearBankCustomersState, forgetRefusedForm } = slice.actions;
export const bankCustomersReducer = slice.reducer;
