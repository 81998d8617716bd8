/*
 * Binds this phone's marketing profile to the signed-in customer, so that push messages reach the
 * right person. A sign-in obtains the token, clears the profile of a different previous customer,
 * sets the identity and registers the token, in that order. It pauses between these calls and
 * checks after each pause whether the customer has changed. The stored user ID connects one
 * sign-in to the next and survives a sign-out.
 */
import { sleep } from '@/core/format/sleep';
import { logNonFatal } from '@/core/reports/crashLogger';
import { watchShopper } from '@/core/store/session';
import { KeyValueStore } from '@/platform/keyValueStore';
import { Marketing } from '@/platform/marketing';
import { PushMessaging } from '@/platform/messaging';
import { ANDROID } from '@/platform/os';
import { getTokenWithRetry } from './deviceToken';

export enum LogoutType {
  USER_INITIATED = 'USER_INITIATED',
  SESSION_EXPIRED = 'SESSION_EXPIRED',
}

const STORED = {
  CURRENT_USER_ID: '@PushNotifications:currentUserId',
  CURRENT_PUSH_TOKEN: '@PushNotifications:currentPushToken',
  LOGOUT_TYPE: '@PushNotifications:logoutType',
  TOKEN_REGISTRATION_STATUS: '@PushNotifications:tokenRegistrationStatus',
};

// The marketing service drops calls that follow each other too closely.
const AFTER_RESET = 200;
/**
 * In milliseconds, like the delay above.
 */
const AFTER_IDENTITY = 100;

/**
 * Asks for the permission only while no token is stored. Returns null if the permission is refused
 * or no token arrives even after the retry.
 */
async function getOrRequestPushToken(): Promise<string | null> {
  const stored = await KeyValueStore.getItem(STORED.CURRENT_PUSH_TOKEN);
  if (stored) return stored;
  const permission = await PushMessaging.requestPermission();
  if (permission !== 'granted' && permission !== 'limited') return null;
  const token = await getTokenWithRetry();
  if (token) await KeyValueStore.setItem(STORED.CURRENT_PUSH_TOKEN, token);
  return token;
}

async function registerToken(userId: string, token: string): Promise<void> {
  Marketing.setPushToken(token);
  const registration = {
    userId,
    token,
    registeredAt: new Date().toISOString(),
    platform: ANDROID,
  };
  await KeyValueStore.setItem(STORED.TOKEN_REGISTRATION_STATUS, JSON.stringify(registration));
}

/** Keeps the marketing profile on this phone bound to the customer who is signed in. */
export const pushNotificationManager = {
  async handleUserLogin(userId: string, email: string): Promise<void> {
    // Must come before the first wait, or a change of customer during that wait would go
    // unnoticed.
    const hasLeft = watchShopper();
    try {
      const previous = await KeyValueStore.getItem(STORED.CURRENT_USER_ID);
      const token = await getOrRequestPushToken();
      if (!token || hasLeft()) return;
      // If 'casey' is stored and 'nora' signs in, the profile is reset and 200 ms pass before her
      // identity is set. The same customer, or the first one on this phone, needs no reset.
      if (previous && previous !== userId) {
        Marketing.resetProfile();
        await sleep(AFTER_RESET);
        if (hasLeft()) return;
      }
      if (userId && email) {
        Marketing.setExternalId(userId);
        Marketing.setEmail(email);
        await sleep(AFTER_IDENTITY);
        if (hasLeft()) return;
      }
      // Skipped only if the same customer signs in again without an email.
      if (previous !== userId || email) await registerToken(userId, token);
      // Stored after the registration, so that a sign-in which stopped early doesn't count as the
      // previous customer next time.
      await KeyValueStore.setItem(STORED.CURRENT_USER_ID, userId);
      await KeyValueStore.setItem(STORED.CURRENT_PUSH_TOKEN, token);
      await KeyValueStore.removeItem(STORED.LOGOUT_TYPE);
    } catch (error) {
      // A failure is logged and not passed on, so callers can't tell from the promise whether the
      // phone was bound.
      logNonFatal(error, 'pushNotificationManager.handleUserLogin');
    }
  },

  async handleUserLogout(logoutType: LogoutType | `${LogoutType}`): Promise<void> {
    try {
      await KeyValueStore.setItem(STORED.LOGOUT_TYPE, logoutType);
      Marketing.resetProfile();
    } catch (error) {
      logNonFatal(error, 'pushNotificationManager.handleUserLogout');
    }
  },
};
