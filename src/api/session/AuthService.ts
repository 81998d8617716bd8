import { LocalStore } from '@/core/config/storageKeys';
import type { ServiceResult } from '@/core/errors/requestError';
import { beginSession } from '@/core/store/session';
import { lastCustomerForgotten, shopperReplaced } from '@/core/store/shopper';
import { dispatch } from '@/core/store/store';
import { EventBus } from '@/platform/eventBus';
import { forgetCustomer } from './forgetCustomer';
import { Keychain } from './Keychain';

/** A session as the mobile API gives it. */
interface SessionAnswer {
  accessToken?: string;
  refreshToken?: string;
  customerId?: string;
  customerKey?: string;
  userType?: string;
  authProvider?: string | null;
  /** Seconds from now. */
  timeToLive?: number;
}

/** What survives a restart. The kind of shopper doesn't: only a new answer tells it. */
const STORED = {
  accessToken: LocalStore.AccessToken,
  customerId: LocalStore.CustomerId,
  customerKey: LocalStore.CustomerKey,
  refreshToken: LocalStore.RefreshToken,
} as const;

type Credential = keyof typeof STORED;
const CREDENTIALS = Object.keys(STORED) as Credential[];

const CHECK_INTERVAL = 180_000;
const SHORTLY = 300_000;

let session: SessionAnswer = {};
let expiresAt = 0;
let lastCustomerId: string | null = null;
/** The customer whose pages are open. They wait for the same customer after a lost session. */
let customerOfPages: string | undefined;
let refreshCheck: ReturnType<typeof setTimeout> | undefined;
let restoring: Promise<void> | undefined;

/** What the mobile API is told of a session. */
export const headersOf = ({ accessToken, customerId, customerKey }: SessionAnswer) => ({
  Authorization: `Bearer ${accessToken}`,
  ...(customerId && { CustomerId: customerId, 'X-Salesforce-Customer-Id': customerId }),
  ...(customerKey && { 'X-Quorvel-CustomerKey': customerKey }),
});

/** Notes which customer this phone knows, and tells the slices when another one comes. */
function meetCustomer(customerId: string): void {
  if (customerOfPages && customerId !== customerOfPages) dispatch(shopperReplaced());
  customerOfPages = customerId;
  if (customerId === lastCustomerId) return;
  if (lastCustomerId) dispatch(lastCustomerForgotten());
  lastCustomerId = customerId;
  Keychain.setItem(LocalStore.LastCustomerId, customerId);
}

/** Puts the session in place. The next shopper finds nothing of a customer whose session it was. */
function replaceSession(next: SessionAnswer): void {
  const former = session;
  session = next;
  // A session of the last run doesn't tell its kind until it is renewed.
  const isSame =
    next.customerId === former.customerId &&
    (!former.userType || next.userType === former.userType);
  if (former.accessToken && !isSame) {
    beginSession();
    if (former.userType !== 'Guest') dispatch(forgetCustomer);
  }
  if (AuthService.isCustomer && next.customerId) meetCustomer(next.customerId);
}

async function restoreSession(): Promise<void> {
  const stored = await Promise.all(CREDENTIALS.map((name) => Keychain.getItem(STORED[name])));
  lastCustomerId ??= await Keychain.getItem(LocalStore.LastCustomerId);
  CREDENTIALS.forEach((name, i) => {
    session[name] ??= stored[i] ?? undefined;
  });
  if (AuthService.isReturningCustomer) customerOfPages ??= session.customerId;
}

/** The phone's one session, of a guest or a customer. Its requests are made elsewhere. */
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
    return expiresAt - Date.now() < SHORTLY;
  },
  get isGuest() {
    return session.userType === 'Guest';
  },
  get isCustomer() {
    return session.userType === 'Customer';
  },
  /** Tells of the last run's session, whose kind is known only once it is renewed. */
  get isReturningCustomer() {
    return Boolean(session.customerId) && session.customerId === lastCustomerId;
  },
  get isAuthenticated() {
    return Boolean(session.accessToken && session.userType);
  },
  get hasValidRefreshToken() {
    return Boolean(session.refreshToken);
  },

  /** After a restart there are none, until the session is renewed. */
  get headers(): Record<string, string> {
    return AuthService.isAuthenticated ? headersOf(session) : {};
  },

  /** Reads the session of the last run. */
  async init(): Promise<void> {
    restoring = restoreSession();
    await restoring;
    restoring = undefined;
    AuthService.scheduleRefreshCheck();
  },

  /** While the session of the last run is being read, which can take a phone seconds. */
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

  /** Asks for a refresh when the session is about to end. */
  refreshAuth(): void {
    if (session.refreshToken && AuthService.isAboutToExpire) {
      EventBus.emit('auth:refresh', session.refreshToken);
    }
  },

  /**
   * Takes a session answer over. One without an access token changes nothing, and an empty value
   * keeps the old one.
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

  /** Drops the session whole: the next one begins as on a new phone. */
  async deleteAuth(): Promise<void> {
    replaceSession({});
    await Promise.all(CREDENTIALS.map((name) => Keychain.deleteItem(STORED[name])));
  },

  /** The customer leaves by choice: the next shopper counts as somebody else. */
  async signOut(): Promise<void> {
    const isDeleted = AuthService.deleteAuth();
    customerOfPages = undefined;
    dispatch(shopperReplaced());
    await isDeleted;
  },

  /** Forgets which customer this phone knows. */
  async forgetLastCustomer(): Promise<void> {
    lastCustomerId = null;
    dispatch(lastCustomerForgotten());
    await Keychain.deleteItem(LocalStore.LastCustomerId);
  },
};
