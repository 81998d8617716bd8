import { createSlice } from '@reduxjs/toolkit';

const initialState = { transactionIds: {}, transactionEntities: {}, error: null };

const slice = createSlice({
  name: 'bankTransactions',
  initialState,
  reducers: { clearBankTransactionsState: () => initialState },
});

export const { clearBankTransactionsState } = slice.actions;
export const bankTransactionsReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    bankTransactions: typeof initialState;
  }
}
