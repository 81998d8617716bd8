/*
 * Keeps the saved payment methods, the payment sheet's configuration and the progress and errors
 * of the operations. Pending and failed operations are handled alike in one loop, and each success
 * has its own reaction. Loading replaces the list, adding only notes the new ID, and deleting
 * removes an entry at once.
 */
import { createSlice } from '@reduxjs/toolkit';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import type { PaymentMethodModel, PaymentMethodsConfig } from './models';
import {
  addPaymentMethod,
  deletePaymentMethod,
  getPaymentMethods,
  getPaymentMethodsConfig,
} from './operations';

interface PaymentMethodsState {
  /** The error message of each failed operation, by its type. Cleared by the next attempt. */
  error: Record<string, string>;
  /** The types of the operations in flight. */
  isPending: string[];
  paymentMethods: PaymentMethodModel[];
  /**
   * Null until a configuration has been loaded or has come with the start of a checkout.
   */
  paymentMethodsConfig: PaymentMethodsConfig | null;
  /** Empty again once the list has been reloaded. */
  newlyAddedPaymentId: string;
}

const initialState: PaymentMethodsState = {
  error: {},
  isPending: [],
  paymentMethods: [],
  paymentMethodsConfig: null,
  newlyAddedPaymentId: '',
};

const FAILED = 'Something went wrong please try again later';
const NOT_ADDED =
  'Something went wrong adding your payment method. Please try again or try a different payment method.';

/**
 * The token operation isn't tracked here, so its failure reaches only its caller.
 */
const OPERATIONS = [
  getPaymentMethods,
  addPaymentMethod,
  deletePaymentMethod,
  getPaymentMethodsConfig,
];

const slice = createSlice({
  name: 'paymentMethods',
  initialState,
  reducers: {},
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, {
      // Drops the list, the errors and the new ID. The operations in flight stay listed, and the
      // configuration is left to the customer reaction below.
      userState: ({ isPending, paymentMethodsConfig }) => ({
        ...initialState,
        isPending,
        paymentMethodsConfig,
      }),
      customer: (state) => {
        state.paymentMethodsConfig = null;
      },
    });

    for (const operation of OPERATIONS) {
      on(operation, { pending: 'isPending' })
        .pending(({ error }) => {
          // Removes the key instead of emptying the text, so the record holds only operations
          // whose last attempt failed.
          delete error[operation.typePrefix];
        })
        .rejected(({ error }) => {
          error[operation.typePrefix] = operation === addPaymentMethod ? NOT_ADDED : FAILED;
        });
    }
    on(getPaymentMethods).fulfilled((state, paymentMethods) => {
      state.paymentMethods = paymentMethods;
      // The reloaded list replaces the old one, so the mark for a new method ends here.
      state.newlyAddedPaymentId = '';
    });
    on(addPaymentMethod).fulfilled((state, { id }) => {
      // The method itself isn't added to the list here; it arrives with the reload that the
      // operation starts.
      state.newlyAddedPaymentId = id;
    });
    on(deletePaymentMethod).fulfilled((state, deletedId) => {
      state.paymentMethods = state.paymentMethods.filter(({ id }) => id !== deletedId);
    });
    on(getPaymentMethodsConfig).fulfilled((state, config) => {
      state.paymentMethodsConfig = config;
    });

    on('startCheckout').fulfilled((state, { paymentMethodsConfig }) => {
      // A checkout that starts without a configuration leaves the earlier one in place.
      if (paymentMethodsConfig) state.paymentMethodsConfig = paymentMethodsConfig;
    });
  }),
});

export const paymentMethodsReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    paymentMethods: PaymentMethodsState;
  }
}
