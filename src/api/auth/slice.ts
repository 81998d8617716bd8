import { createSlice } from '@reduxjs/toolkit';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { reactions } from '@/core/store/reactions';
import { onShopperForgotten } from '@/core/store/shopper';
import { updateAuth } from './actions';
import { type AuthModel, AuthThirdPartyProviderEnum } from './models';
import {
  authDeleteCustomer,
  authGuestCustomer,
  authLogoutCustomer,
  authThirdPartyCustomer,
  emailAuthCustomer,
} from './operations';
import { authRefreshCustomer } from './refresh';

interface SessionFlags {
  authProvider: string | null;
  isAuthenticated: boolean;
  isCustomer: boolean;
  isEmailSignIn: boolean;
  isGuest: boolean;
  /** No customer is signed in or being signed in again. There may not be a guest session yet. */
  isSignedOut: boolean;
  isSocialSignIn: boolean;
}

interface AuthState extends SessionFlags {
  /** How often a customer's session has ended or changed hands since the app started. */
  forgottenCustomers: number;
  /** How often another shopper has taken over since the app started. */
  replacedShoppers: number;
  /** A sign-in, a sign-out or a request for a guest session is in flight. */
  isPending: boolean;
  isRefreshing: boolean;
  /** The types of the sign-ins in flight. Merging two accounts runs one within the other. */
  signingIn: string[];
  /** The providers with a sign-in in flight. */
  isPendingThirdParty: string[];
  refreshSignInError: HttpErrorResponseModel | null;
  signInError: string | null;
  authError: HttpErrorResponseModel | null;
}

const initialState: AuthState = {
  authProvider: null,
  forgottenCustomers: 0,
  replacedShoppers: 0,
  isAuthenticated: false,
  isCustomer: false,
  isEmailSignIn: false,
  isGuest: false,
  isPending: false,
  isRefreshing: false,
  signingIn: [],
  isPendingThirdParty: [],
  isSignedOut: false,
  isSocialSignIn: false,
  refreshSignInError: null,
  signInError: null,
  authError: null,
};

type Session = Partial<AuthModel> | null | undefined;

const SOCIAL: unknown[] = [AuthThirdPartyProviderEnum.GOOGLE, AuthThirdPartyProviderEnum.APPLE];
const EMAIL: unknown[] = ['Salesforce', 'CommerceTools'];

const flagsOf = (session: Session): SessionFlags => ({
  authProvider: session?.authProvider ?? null,
  isAuthenticated: Boolean(session?.accessToken && session.userType),
  isCustomer: session?.userType === 'Customer',
  isEmailSignIn: EMAIL.includes(session?.authProvider),
  isGuest: session?.userType === 'Guest',
  isSignedOut: session?.userType !== 'Customer',
  isSocialSignIn: SOCIAL.includes(session?.authProvider),
});

const SESSION_OPERATIONS = [
  authGuestCustomer,
  authLogoutCustomer,
  emailAuthCustomer,
  authThirdPartyCustomer,
];

const slice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    resetSignIn(state) {
      state.signInError = null;
    },
  },
  extraReducers: reactions((on, builder) => {
    onShopperForgotten(builder, {
      customer: (state) => {
        state.forgottenCustomers += 1;
      },
      drafts: (state) => {
        state.replacedShoppers += 1;
      },
    });
    builder.addCase(updateAuth, (state, { payload }) => {
      Object.assign(state, flagsOf(payload), { refreshSignInError: null, signInError: null });
    });
    on(authRefreshCustomer, {
      pending: 'isRefreshing',
      error: 'refreshSignInError',
    }).fulfilled((state, session) => {
      Object.assign(state, flagsOf(session));
    });

    for (const operation of SESSION_OPERATIONS) {
      on(operation, { pending: 'isPending', error: 'authError' })
        .pending((state) => {
          state.signInError = null;
        })
        .fulfilled((state, session) => {
          Object.assign(state, flagsOf(session));
        })
        .rejected((state, error) => {
          state.signInError = error?.message ?? 'Rejected';
        });
    }

    // Deleting the account is also a sign-out. Without this, pages would try to reload the deleted
    // account.
    on(authDeleteCustomer, { pending: 'isPending' });
    on(emailAuthCustomer, { pending: 'signingIn' });
    on(authThirdPartyCustomer, { pending: 'signingIn' })
      .pending(({ isPendingThirdParty }, { payload: { provider } }) => {
        if (provider && !isPendingThirdParty.includes(provider)) isPendingThirdParty.push(provider);
      })
      .settled((state, { payload: { provider } }) => {
        state.isPendingThirdParty = state.isPendingThirdParty.filter((one) => one !== provider);
      });
  }),
});

export const { resetSignIn } = slice.actions;
export const authReducer = slice.reducer;

declare module '@/core/store/state' {
  interface RootState {
    auth: AuthState;
  }
}
