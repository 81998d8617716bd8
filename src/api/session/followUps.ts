import type { AuthThirdPartyProviderEnum } from '@/api/auth/models';

export type SignInMethod = 'email' | AuthThirdPartyProviderEnum;

/**
 * What the features do when the session changes. The session floor knows only these moments; the
 * app hands in what happens then, when it makes the store.
 */
export interface SessionFollowUps {
  /** A customer has signed in, and the account record is being loaded. */
  afterSignIn(method: SignInMethod): void;
  /** A guest session is open. */
  afterGuestSession(): void;
  /** The signed-in customer's account record has arrived. */
  afterAccountLoaded(customer: { sscId: string; email: string }): Promise<void>;
  /** The shopper asked to sign out, or the session could not be renewed. */
  beforeSignOut(reason: 'USER_INITIATED' | 'SESSION_EXPIRED'): Promise<void>;
  /** The customer has signed out or deleted the account; a guest session follows. */
  afterSignOut(customerId: string | undefined): void;
  /** The account was deleted: what the phone has kept for its customer goes too. */
  afterDeletion(): void;
  /** Forgets the shopper's data in every feature. */
  clearShopper(): void;
}

declare module '@/core/store/state' {
  interface StoreServices {
    sessionFollowUps: SessionFollowUps;
  }
}
