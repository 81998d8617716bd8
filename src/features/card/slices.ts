/*
 * Sets up four parts of the card state, for accounts, customers, rewards and transactions, each
 * with an action that puts it back to its starting value. Rewards alone also react to an
 * operation, the change of the gift card preference. The actions and reducers are exported at the
 * end, and the same parts are added to the type of the root state.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { updateCardAccountGiftCardPreference } from './rewards/operations';

/**
 * Both the starting and the cleared state, so a field added here is reset as well. The reducer
 * returns this object instead of changing the old state, which Redux Toolkit takes as a full
 * replacement.
 */
const bankAccountsState = { cardAccounts: [], cardAccountDetails: {}, error: null };
const bankAccounts = createSlice({
  name: 'bankAccounts',
  initialState: bankAccountsState,
  reducers: { clearBankAccountsState: () => bankAccountsState },
});

const bankCustomersState = { isPending: false, error: null };
const bankCustomers = createSlice({
  name: 'bankCustomers',
  initialState: bankCustomersState,
  reducers: { clearBankCustomersState: () => bankCustomersState },
});

/**
 * Written out because the starting `error: null` would be inferred as nothing but null, with no
 * room for a response.
 */
interface BankRewardsState {
  cardAccountRewards: object;
  error: HttpErrorResponseModel | null;
  /** The customer is changing how the rewards are delivered. */
  cardAccountGiftCardPreferenceIsPending: boolean;
}
const bankRewardsState: BankRewardsState = {
  cardAccountRewards: {},
  error: null,
  cardAccountGiftCardPreferenceIsPending: false,
};
const bankRewards = createSlice({
  name: 'bankRewards',
  initialState: bankRewardsState,
  reducers: { clearBankRewardsState: () => bankRewardsState },
  extraReducers: reactions((on) => {
    on(updateCardAccountGiftCardPreference, {
      pending: 'cardAccountGiftCardPreferenceIsPending',
      error: 'error',
    });
  }),
});

const bankTransactionsState = { transactionIds: [], transactionEntities: {}, error: null };
const bankTransactions = createSlice({
  name: 'bankTransactions',
  initialState: bankTransactionsState,
  reducers: { clearBankTransactionsState: () => bankTransactionsState },
});

export const { clearBankAccountsState } = bankAccounts.actions;
export const bankAccountsReducer = bankAccounts.reducer;
export const { clearBankCustomersState } = bankCustomers.actions;
export const bankCustomersReducer = bankCustomers.reducer;
export const { clearBankRewardsState } = bankRewards.actions;
export const bankRewardsReducer = bankRewards.reducer;
export const { clearBankTransactionsState } = bankTransactions.actions;
export const bankTransactionsReducer = bankTransactions.reducer;

/**
 * This changes types alone; the reducers must be mounted under these same keys for it to hold.
 */
declare module '@/core/store/state' {
  interface RootState {
    bankAccounts: typeof bankAccountsState;
    bankCustomers: typeof bankCustomersState;
    bankRewards: BankRewardsState;
    bankTransactions: typeof bankTransactionsState;
  }
}
