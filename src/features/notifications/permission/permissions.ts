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

/** The shopper has answered, and isn't asked again. */
export const rememberAnswer = () =>
  KeyValueStore.setItem(NOTIFICATIONS_REQUESTED, 'true').catch((error) => logNonFatal(error));

/** Provisional: quiet notifications until the shopper decides. Only iOS knows them. */
export async function requestNotificationPermissions(provisional = false) {
  const status = await recorded(
    () => NotificationPermission.request({ provisional }),
    'requestNotificationPermissions',
  );
  // Android can't ask while the app is in the background, as when a message has started it.
  if (status) await rememberAnswer();
  if (isAllowed(status)) fetchAndSetKlaviyoPushToken();
  return status;
}

/** Onboarding asks by itself, and no start asks twice. */
async function isToBeAsked(): Promise<boolean> {
  const stored = await KeyValueStore.getItems([NOTIFICATIONS_REQUESTED, ONBOARDING_COMPLETE]);
  return stored[ONBOARDING_COMPLETE] === 'true' && !stored[NOTIFICATIONS_REQUESTED];
}

/** At start: the permission to show notifications and, when given, this phone's push address. */
export async function requestUserPermission(): Promise<void> {
  if (await isToBeAsked()) await requestNotificationPermissions(isIOS());
  else if (isAllowed(await checkNotificationPermissions())) await fetchAndSetKlaviyoPushToken();
}
