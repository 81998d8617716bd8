import { sleep } from '@/core/sleep';
import { watchShopper } from '@/core/store/shopperChange';
import { KeyValueStore } from '@/platform/keyValueStore';
import { ANDROID } from '@/platform/os';
import { Marketing } from '@/platform/services/marketing';
import { orNull } from './orNull';
import { getOrRequestPushToken, getStoredPushToken } from './pushToken';

export enum LogoutType {
  USER_INITIATED = 'USER_INITIATED',
  SESSION_EXPIRED = 'SESSION_EXPIRED',
}

const STORED = {
  CURRENT_USER_ID: '@PushNotifications:currentUserId',
  LOGOUT_TYPE: '@PushNotifications:logoutType',
  TOKEN_REGISTRATION_STATUS: '@PushNotifications:tokenRegistrationStatus',
};

// In milliseconds. The marketing service drops calls that follow each other too quickly.
const AFTER_RESET = 200;
const AFTER_IDENTITY = 100;

let signOuts = 0;

/** Returns a function that says whether the customer has signed out since, or is about to. */
function watchCustomer(): () => boolean {
  const hasOtherSession = watchShopper();
  const before = signOuts;
  return () => hasOtherSession() || signOuts !== before;
}

/** Reads the stored token again, because it may have changed in the meantime. */
async function registerPushToken(userId: string, hasLeft: () => boolean): Promise<void> {
  const token = await getStoredPushToken();
  if (!token || hasLeft()) return;
  Marketing.setPushToken(token);
  const registeredAt = new Date().toISOString();
  const registration = { userId, token, registeredAt, platform: ANDROID };
  await KeyValueStore.setItem(STORED.TOKEN_REGISTRATION_STATUS, JSON.stringify(registration));
}

async function bind(userId: string, email: string, hasLeft: () => boolean): Promise<void> {
  const previous = await orNull('[PushNotificationManager] Error getting previous user ID:', () =>
    KeyValueStore.getItem(STORED.CURRENT_USER_ID),
  );
  const token = await getOrRequestPushToken();
  if (!token || hasLeft()) return;
  if (previous && previous !== userId) {
    Marketing.resetProfile();
    await sleep(AFTER_RESET);
    if (hasLeft()) return;
  }
  if (userId && email) {
    Marketing.setExternalId(userId);
    Marketing.setEmail(email);
    await sleep(AFTER_IDENTITY);
  }
  if (previous !== userId || email) await registerPushToken(userId, hasLeft);
  if (hasLeft()) return;
  await KeyValueStore.setItem(STORED.CURRENT_USER_ID, userId);
  await KeyValueStore.removeItem(STORED.LOGOUT_TYPE);
}

/** Links this phone's marketing profile to the customer who is signed in. */
export const pushNotificationManager = {
  async handleUserLogin(userId: string, email: string): Promise<void> {
    await orNull('[PushNotificationManager] Error handling user login:', () =>
      bind(userId, email, watchCustomer()),
    );
  },

  async handleUserLogout(logoutType: LogoutType | `${LogoutType}`): Promise<void> {
    signOuts += 1;
    // Don't wait before this, because the next customer could sign in meanwhile.
    Marketing.resetProfile();
    await orNull('[PushNotificationManager] Error handling logout:', () =>
      KeyValueStore.setItem(STORED.LOGOUT_TYPE, logoutType),
    );
  },

  /**
   * Deletes all stored data about the customer. The push token stays, because it belongs to the
   * phone.
   */
  async forgetUser(): Promise<void> {
    signOuts += 1;
    await orNull('[PushNotificationManager] Error forgetting the user:', () =>
      Promise.all(Object.values(STORED).map(KeyValueStore.removeItem)),
    );
  },
};
