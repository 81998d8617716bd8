import { createSlice } from '@reduxjs/toolkit';

const bankPaymentsState = { fundingAccounts: [], pendingPayments: {} };
const bankPayments = createSlice({
  name: 'bankPayments',
  initialState: bankPaymentsState,
  reducers: { clearBankPaymentsState: () => bankPaymentsState },
});

export const { clearBankPaymentsState } = bankPayments.actions;
export const bankPaymentsReducer = bankPayments.reducer;

declare module '@/core/store/state' {
  interface RootState {
    bankPayments: typeof bankPaymentsState;
  }
}
