import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { AppAnalytics } from '@/core/reports/analytics';
import { logNonFatal } from '@/core/reports/crashLogger';
import { KeyValueStore } from '@/platform/keyValueStore';
import { NotificationPermission, type PermissionStatus } from '@/platform/notificationPermission';
import { isIOS } from '@/platform/os';
import { fetchAndSetKlaviyoPushToken } from '../push/pushToken';

const { NOTIFICATIONS_REQUESTED, ONBOARDING_COMPLETE } = AsyncStorageKeys;

const NOTIFICATIONS_ALLOWED_STATUSES: (PermissionStatus | null)[] = ['granted', 'limited'];

const isAllowed = (status: PermissionStatus | null) =>
  NOTIFICATIONS_ALLOWED_STATUSES.includes(status);

async function recorded(
  ask: () => Promise<PermissionStatus>,
  tag: string,
): Promise<PermissionStatus | null> {
  const status = await ask().catch((error) => {
    logNonFatal(error, tag);
    return null;
  });
  AppAnalytics.setUserProperty('notifications', String(isAllowed(status)));
  return status;
}

export const checkNotificationPermissions = () =>
  recorded(NotificationPermission.check, 'checkNotificationPermissions');

/** Stores that the shopper has answered, so that they aren't asked again. */
export const rememberAnswer = () =>
  KeyValueStore.setItem(NOTIFICATIONS_REQUESTED, 'true').catch((error) => logNonFatal(error));

/** On iOS, provisional permission allows silent notifications until the shopper decides. */
export async function requestNotificationPermissions(provisional = false) {
  const status = await recorded(
    () => NotificationPermission.request({ provisional }),
    'requestNotificationPermissions',
  );
  // Android can't ask while the app is in the background. Then ask again at the next start.
  if (status) await rememberAnswer();
  if (isAllowed(status)) fetchAndSetKlaviyoPushToken();
  return status;
}

/** The onboarding asks by itself. After that, ask only once. */
async function isToBeAsked(): Promise<boolean> {
  const stored = await KeyValueStore.getItems([NOTIFICATIONS_REQUESTED, ONBOARDING_COMPLETE]);
  return stored[ONBOARDING_COMPLETE] === 'true' && !stored[NOTIFICATIONS_REQUESTED];
}

/**
 * Runs at the start. Asks for the permission if necessary, and registers this phone's push token if
 * notifications are allowed.
 */
export async function requestUserPermission(): Promise<void> {
  if (await isToBeAsked()) await requestNotificationPermissions(isIOS());
  else if (isAllowed(await checkNotificationPermissions())) await fetchAndSetKlaviyoPushToken();
}
