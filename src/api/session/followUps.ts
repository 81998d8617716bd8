import type { AuthThirdPartyProviderEnum } from '@/api/auth/models';
import type { RootState } from '@/core/store/state';

/** The session that another one replaces, as it stood before. */
export interface FormerSession {
  state: RootState;
  customerId: string | undefined;
}

export interface SignIn {
  method: 'email' | AuthThirdPartyProviderEnum;
  /** Whether a cart with items moves into the customer's session. */
  shouldTakeoverCart: boolean;
  former: FormerSession;
}

/**
 * What the features do when the session changes. The session floor knows only these moments; the
 * app hands in what happens then, when it makes the store.
 */
export interface SessionFollowUps {
  /** A customer has signed in, and the account record is being loaded. */
  afterSignIn(signIn: SignIn): void;
  /** A guest session has replaced the former one, whose cart is still to be moved or loaded. */
  afterGuestSession(former: FormerSession): void;
  /** The signed-in customer's account record has arrived. */
  afterAccountLoaded(customer: { sscId: string; email: string }): Promise<void>;
  /** The shopper asked to sign out, or the session could not be renewed. */
  beforeSignOut(reason: 'USER_INITIATED' | 'SESSION_EXPIRED'): Promise<void>;
  /** The shopper signed out, and a guest session is open. */
  afterSignOut(): void;
  /** The customer's account is deleted, and a guest session was asked for. */
  afterAccountDeletion(): void;
  /** Forgets the shopper's data in every feature. */
  clearShopper(): void;
}

declare module '@/core/store/state' {
  interface StoreServices {
    sessionFollowUps: SessionFollowUps;
  }
}
