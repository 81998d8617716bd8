import type { AuthThirdPartyProviderEnum } from '@/api/auth/models';

export type SignInMethod = 'email' | AuthThirdPartyProviderEnum;

/**
 * Callbacks that let features react to session changes. This layer can't import features, so the
 * app passes the callbacks in when it creates the store.
 */
export interface SessionFollowUps {
  /** A customer has signed in. Their account is still loading. */
  afterSignIn(method: SignInMethod): void;
  /** A guest session has started. */
  afterGuestSession(): void;
  /** The signed-in customer's account has been loaded. */
  afterAccountLoaded(customer: { sscId: string | null; email: string }): Promise<void>;
  /** The shopper asked to sign out, or the session could not be renewed. */
  beforeSignOut(reason: 'USER_INITIATED' | 'SESSION_EXPIRED'): Promise<void>;
  /** The customer has signed out or deleted the account; a guest session follows. */
  afterSignOut(customerId: string | undefined): void;
  /** The customer's account was deleted. Delete their data from the phone too. */
  afterDeletion(): Promise<void>;
  /** Clears the shopper's data in all features. */
  clearShopper(): void;
}

declare module '@/core/store/state' {
  interface StoreServices {
    sessionFollowUps: SessionFollowUps;
  }
}
