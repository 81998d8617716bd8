import { createSlice } from '@reduxjs/toolkit';

const initialState = { isPending: false, error: null };

const slice = createSlice({
  name: 'bankCustomers',
  initialState,
  reducers: { clearBankCustomersState: () => initialState },
});

export const { clearBankCustomersState } = slice.actions;
export const bankCustomersReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    bankCustomers: typeof initialState;
  }
}
