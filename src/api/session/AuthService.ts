import { LocalStore } from '@/core/config/storageKeys';
import type { ServiceResult } from '@/core/errors/requestError';
import { shopperForgotten } from '@/core/store/shopper';
import { changeShopper } from '@/core/store/shopperChange';
import { dispatch } from '@/core/store/store';
import { EventBus } from '@/platform/eventBus';
import { forgetCustomer } from './forgetCustomer';
import { Keychain } from './Keychain';

/** A session as the mobile API sends it. */
interface SessionAnswer {
  accessToken?: string;
  refreshToken?: string;
  customerId?: string;
  customerKey?: string;
  userType?: string;
  authProvider?: string | null;
  /** In seconds from now. */
  timeToLive?: number;
}

/**
 * The fields that are stored on the phone, one after the other. The refresh token comes first: without
 * the new one, the session would be lost if the phone ended the app in between. `userType` isn't stored,
 * so after a restart it is unknown until the session is renewed.
 */
const STORED = {
  refreshToken: LocalStore.RefreshToken,
  accessToken: LocalStore.AccessToken,
  customerId: LocalStore.CustomerId,
  customerKey: LocalStore.CustomerKey,
} as const;

type Credential = keyof typeof STORED;
const CREDENTIALS = Object.keys(STORED) as Credential[];

// In milliseconds
const CHECK_INTERVAL = 180_000;
const ABOUT_TO_EXPIRE = 300_000;

let session: SessionAnswer = {};
let expiresAt = 0;
let refusedToken: string | undefined;
let lastCustomerId: string | null = null;
/**
 * The customer whose pages are open. After a lost session, the pages stay open in case the same
 * customer signs in again.
 */
let customerOfPages: string | undefined;
let refreshCheck: ReturnType<typeof setTimeout> | undefined;
let restoring: Promise<void> | undefined;

/** The request headers that identify a session. */
export const headersOf = ({ accessToken, customerId, customerKey }: SessionAnswer) => ({
  Authorization: `Bearer ${accessToken}`,
  ...(customerId && { CustomerId: customerId, 'X-Salesforce-Customer-Id': customerId }),
  ...(customerKey && { 'X-Quorvel-CustomerKey': customerKey }),
});

/** Remembers the customer who signed in, and notifies the slices if it is a different one. */
function rememberCustomer(customerId: string): void {
  if (customerOfPages && customerId !== customerOfPages) dispatch(shopperForgotten('drafts'));
  customerOfPages = customerId;
  if (customerId === lastCustomerId) return;
  if (lastCustomerId) dispatch(shopperForgotten('leftovers'));
  lastCustomerId = customerId;
  Keychain.setItem(LocalStore.LastCustomerId, customerId);
}

/**
 * Replaces the session. If a customer's session ends this way, all their data is removed from the
 * app.
 */
function replaceSession(next: SessionAnswer): void {
  const previous = session;
  session = next;
  // After a restart, `userType` is unknown until the stored session is renewed.
  const isSame =
    next.customerId === previous.customerId &&
    (!previous.userType || next.userType === previous.userType);
  if (previous.accessToken && !isSame) {
    changeShopper();
    if (previous.userType !== 'Guest') dispatch(forgetCustomer);
  }
  if (AuthService.isCustomer && next.customerId) rememberCustomer(next.customerId);
}

async function restoreSession(): Promise<void> {
  const stored = await Promise.all(CREDENTIALS.map((name) => Keychain.getItem(STORED[name])));
  lastCustomerId ??= await Keychain.getItem(LocalStore.LastCustomerId);
  CREDENTIALS.forEach((name, i) => {
    session[name] ??= stored[i] ?? undefined;
  });
  if (AuthService.isReturningCustomer) customerOfPages ??= session.customerId;
}

/** The current session, of a guest or a customer. `AuthApi` sends the requests that change it. */
export const AuthService = {
  get accessToken() {
    return session.accessToken;
  },
  get refreshToken() {
    return session.refreshToken;
  },
  get customerId() {
    return session.customerId;
  },
  get customerKey() {
    return session.customerKey;
  },
  get authProvider() {
    return session.authProvider;
  },
  get bearerToken() {
    return `Bearer ${session.accessToken}`;
  },
  get isExpired() {
    return expiresAt <= Date.now();
  },
  get isAboutToExpire() {
    return expiresAt - Date.now() < ABOUT_TO_EXPIRE;
  },
  get isGuest() {
    return session.userType === 'Guest';
  },
  get isCustomer() {
    return session.userType === 'Customer';
  },
  /**
   * Whether the session belongs to the last customer. Unlike `isCustomer`, this is already known
   * before a stored session is renewed.
   */
  get isReturningCustomer() {
    return Boolean(session.customerId) && session.customerId === lastCustomerId;
  },
  get isAuthenticated() {
    return Boolean(session.accessToken && session.userType);
  },
  get hasValidRefreshToken() {
    return Boolean(session.refreshToken);
  },

  /** Whether requests can use the session without a renewal, as far as the app knows. */
  get isAccepted() {
    const isRefused = session.accessToken === refusedToken;
    return AuthService.isAuthenticated && !AuthService.isExpired && !isRefused;
  },
  /** Call this when a request was refused because of its session. */
  noteRefusal(): void {
    refusedToken = session.accessToken;
  },

  /** Empty after a restart, until the session is renewed. */
  get headers(): Record<string, string> {
    return AuthService.isAuthenticated ? headersOf(session) : {};
  },

  /** Loads the stored session. */
  async init(): Promise<void> {
    restoring = restoreSession();
    await restoring;
    restoring = undefined;
    AuthService.scheduleRefreshCheck();
  },

  /**
   * Pending while the stored session is being loaded, which can take seconds. Otherwise undefined.
   */
  get restoring() {
    return restoring;
  },

  scheduleRefreshCheck(): void {
    clearTimeout(refreshCheck);
    refreshCheck = setTimeout(() => {
      requestAnimationFrame(AuthService.refreshAuth);
      AuthService.scheduleRefreshCheck();
    }, CHECK_INTERVAL);
  },

  /** Requests a renewal if the session is about to expire. */
  refreshAuth(): void {
    if (session.refreshToken && AuthService.isAboutToExpire) EventBus.emit('auth:refresh');
  },

  /**
   * Updates the session from a response. Ignores a response without an access token, and keeps the
   * current values of fields that are empty.
   */
  handleAuthResponse({ data }: ServiceResult<SessionAnswer>): void {
    if (!data?.accessToken) return;
    const { timeToLive, ...values } = data;
    const given = Object.entries(values).filter(([, value]) => value);
    if (timeToLive) expiresAt = Date.now() + timeToLive * 1000;
    replaceSession({ ...session, ...Object.fromEntries(given) });
    for (const name of CREDENTIALS) {
      if (data[name]) Keychain.setItem(STORED[name], data[name]);
    }
  },

  /** Deletes the session from memory and from the phone's storage. */
  async deleteAuth(): Promise<void> {
    replaceSession({});
    await Promise.all(CREDENTIALS.map((name) => Keychain.deleteItem(STORED[name])));
  },

  /**
   * Deletes the session because the customer signed out. Unlike after a lost session, open pages
   * and drafts are discarded too.
   */
  async signOut(): Promise<void> {
    const isDeleted = AuthService.deleteAuth();
    customerOfPages = undefined;
    dispatch(shopperForgotten('drafts'));
    await isDeleted;
  },

  /** Forgets who the last customer on this phone was. */
  async forgetLastCustomer(): Promise<void> {
    lastCustomerId = null;
    dispatch(shopperForgotten('leftovers'));
    await Keychain.deleteItem(LocalStore.LastCustomerId);
  },
};
