/*
 * Keeps the signed-in customer's account in the store, with the pending flags and the last error
 * of the operations on it. Operations that return an account replace the stored one as a whole;
 * the review answer is the exception and is written into it before the request has finished. The
 * customer groups are kept apart from the account, because they outlast it and are cleared in a
 * separate step.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { authThirdPartyCustomer, emailAuthCustomer } from '@/api/auth/operations';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import { setVerificationMessage } from './actions';
import { AccountModel } from './models';
import { accountNewPassword } from './newPassword';
import {
  accountEditProfile,
  checkEGiftCardRewardsEnabledOnAccount,
  getAccountInfo,
  setAccountCurbsideVehicle,
  setAccountEGiftCardRewardsEnabled,
  setAppReviewPromptDate,
  setWalletEnhancedSecurity,
} from './operations';

interface AccountState {
  /**
   * Null while no account is loaded. selectLacksAccount compares with null, so an empty account
   * must not be used in its place.
   */
  customer: AccountModel | null;
  /** The groups from the last account that had any. They determine which prices are shown. */
  customerGroups: string[];
  /**
   * Also tells selectIsShopperKnown that loading has ended without an account, so it must stay
   * null as long as nothing has failed.
   */
  error: HttpErrorResponseModel | null;
  isPending: boolean;
  isPendingEGiftCardRewardsEnabled: boolean;
  isPendingVisaCheck: boolean;
  isPendingEnhancedSecurity: boolean;
  showVerificationMessage: boolean;
  showDigitalRewardsSuccessSheet: boolean;
}

const initialState: AccountState = {
  customer: null,
  customerGroups: [],
  error: null,
  isPending: false,
  isPendingEGiftCardRewardsEnabled: false,
  isPendingVisaCheck: false,
  isPendingEnhancedSecurity: false,
  showVerificationMessage: false,
  showDigitalRewardsSuccessSheet: false,
};

const slice = createSlice({
  name: 'account',
  initialState,
  reducers: {
    resetVerificationMessage(state) {
      state.showVerificationMessage = false;
    },
    setShowDigitalRewardsSuccessSheet(state, { payload }: PayloadAction<boolean>) {
      state.showDigitalRewardsSuccessSheet = payload;
    },
  },
  extraReducers: reactions((on, builder) => {
    // Forgets in three degrees: userState drops the account and its error, customer resets
    // everything except the groups, and leftovers clears those too.
    onShopperForgotten(builder, {
      userState: (state) => {
        state.customer = null;
        state.error = null;
      },
      customer: ({ customerGroups }) => ({ ...initialState, customerGroups }),
      leftovers: (state) => {
        state.customerGroups = [];
      },
    });
    builder.addCase(setVerificationMessage, (state) => {
      state.showVerificationMessage = true;
    });
    // A customer who can sign in has verified their email address.
    for (const signIn of [emailAuthCustomer, authThirdPartyCustomer]) {
      on(signIn).fulfilled((state) => {
        state.showVerificationMessage = false;
      });
    }

    for (const operation of [getAccountInfo, accountEditProfile, setAccountCurbsideVehicle]) {
      // Only the pending flag is left to the helper here; the error is stored by the handler
      // below.
      on(operation, { pending: 'isPending' })
        .fulfilled((state, customer) => {
          state.customer = customer;
          // An account without groups doesn't erase the earlier ones. If ['employee'] is stored
          // and the next account has [], ['employee'] stays and employee prices are still shown.
          if (customer.customerGroups.length) state.customerGroups = customer.customerGroups;
        })
        .rejected((state, error) => {
          state.error = error ?? null;
        });
    }

    // Replaces the account but, unlike the handler above, leaves customerGroups alone.
    const storeCustomer = (state: AccountState, customer: AccountModel) => {
      state.customer = customer;
    };
    on(accountNewPassword, { pending: 'isPending', error: 'error' }).fulfilled(storeCustomer);
    on(checkEGiftCardRewardsEnabledOnAccount, { pending: 'isPending', error: 'error' }).fulfilled(
      storeCustomer,
    );
    // Named by its text instead of being imported, so the text must be changed along with the
    // operation's name. The same goes for 'deleteAccount' below.
    on('checkHasQuorvelVisaStatus', { pending: 'isPendingVisaCheck', error: 'error' }).fulfilled(
      storeCustomer,
    );
    on(setAccountEGiftCardRewardsEnabled, {
      pending: 'isPendingEGiftCardRewardsEnabled',
      error: 'error',
    }).fulfilled(storeCustomer);

    on('deleteAccount', { pending: 'isPending', error: 'error' }).fulfilled((state, answer) => {
      // Builds a complete record from the answer, with defaults for absent fields, so the customer
      // isn't null afterwards.
      state.customer = AccountModel(answer);
    });
    // Store the answer at once, so that the prompt isn't shown again before the account is
    // reloaded.
    on(setAppReviewPromptDate).pending(({ customer }, answer) => {
      if (customer) customer.appReviewPromptDate = answer;
    });
    // Has no handler for success, because the operation itself dispatches getAccountInfo, which
    // stores the new status.
    on(setWalletEnhancedSecurity, { pending: 'isPendingEnhancedSecurity', error: 'error' });
  }),
});

export const { resetVerificationMessage, setShowDigitalRewardsSuccessSheet } = slice.actions;
export const accountReducer = slice.reducer;

/**
 * Adds the key to the type only. The reducer has to be mounted under the same name, since the
 * selectors read state.account.
 */
declare module '@/core/store/state' {
  interface RootState {
    account: AccountState;
  }
}
