import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { lastCustomerForgotten, shopperChanged } from '@/core/store/shopper';
import { AccountModel } from './models';

interface AccountState {
  customer: AccountModel | null;
  /** The groups from the last account that had any. They determine which prices are shown. */
  customerGroups: string[];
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
    setVerificationMessage(state) {
      state.showVerificationMessage = true;
    },
    resetVerificationMessage(state) {
      state.showVerificationMessage = false;
    },
    setShowDigitalRewardsSuccessSheet(state, { payload }: PayloadAction<boolean>) {
      state.showDigitalRewardsSuccessSheet = payload;
    },
    clearUserAccountState(state) {
      state.customer = null;
      state.error = null;
    },
  },
  extraReducers: reactions((on, builder) => {
    builder.addCase(shopperChanged, ({ customerGroups }) => ({ ...initialState, customerGroups }));
    builder.addCase(lastCustomerForgotten, (state) => {
      state.customerGroups = [];
    });
    // A customer who can sign in has verified their email address.
    for (const type of ['emailAuthCustomer', 'authThirdParty']) {
      on(type).fulfilled((state) => {
        state.showVerificationMessage = false;
      });
    }

    for (const type of ['getAccountInfo', 'accountEditProfile', 'setAccountCurbsideVehicle']) {
      on<AccountModel>(type, { pending: 'isPending' })
        .fulfilled((state, customer) => {
          state.customer = customer;
          if (customer.customerGroups.length) state.customerGroups = customer.customerGroups;
        })
        .rejected((state, error) => {
          state.error = error ?? null;
        });
    }

    const changes = {
      accountNewPassword: 'isPending',
      checkEGiftCardRewardsEnabledOnAccount: 'isPending',
      checkHasQuorvelVisaStatus: 'isPendingVisaCheck',
      setAccountEGiftCardRewardsEnabled: 'isPendingEGiftCardRewardsEnabled',
    } as const;
    for (const [type, pending] of Object.entries(changes)) {
      on<AccountModel>(type, { pending, error: 'error' }).fulfilled((state, customer) => {
        state.customer = customer;
      });
    }

    on('deleteAccount', { pending: 'isPending', error: 'error' }).fulfilled((state, answer) => {
      state.customer = AccountModel(answer);
    });
    // Store the answer at once, so that the prompt isn't shown again before the account is
    // reloaded.
    on<unknown, string>('setAppReviewPromptDate').pending(({ customer }, answer) => {
      if (customer) customer.appReviewPromptDate = answer;
    });
    on('setWalletEnhancedSecurity', { pending: 'isPendingEnhancedSecurity', error: 'error' });
  }),
});

export const {
  setVerificationMessage,
  resetVerificationMessage,
  setShowDigitalRewardsSuccessSheet,
  clearUserAccountState,
} = slice.actions;
export const accountReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    account: AccountState;
  }
}
