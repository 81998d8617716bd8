/*
 * Checks or requests the notification permission and tells analytics the outcome. The check and
 * the request share `recorded`, which logs a failure and turns it into null. The start takes a
 * separate path: it asks for the posting permission directly and, once that is granted, passes the
 * push token to the marketing service.
 */
import { AppAnalytics } from '@/core/reports/analytics';
import { logNonFatal } from '@/core/reports/crashLogger';
import { Marketing } from '@/platform/marketing';
import { NotificationPermission, type PermissionStatus } from '@/platform/notificationPermission';
import { isIOS } from '@/platform/os';
import { getTokenWithRetry } from './deviceToken';

const ALLOWED: PermissionStatus[] = ['granted', 'limited'];

async function recorded(
  ask: () => Promise<PermissionStatus>,
  tag: string,
): Promise<PermissionStatus | null> {
  let status: PermissionStatus | null = null;
  try {
    status = await ask();
  } catch (error) {
    logNonFatal(error, tag);
  }
  // A failed call is reported as 'false', just like a refusal, while 'limited' is reported as
  // 'true'. Only the returned null tells a failure apart.
  const isAllowed = status !== null && ALLOWED.includes(status);
  AppAnalytics.setUserProperty('notifications', String(isAllowed));
  return status;
}

export const checkNotificationPermissions = () =>
  recorded(NotificationPermission.check, 'checkNotificationPermissions');

/** Provisional: quiet notifications until the shopper decides. Only iOS knows them. */
export const requestNotificationPermissions = (provisional = isIOS()) =>
  recorded(() => NotificationPermission.request({ provisional }), 'requestNotificationPermissions');

/** At start: the permission to post notifications and, when given, this phone's push address. */
export async function requestUserPermission(): Promise<void> {
  if ((await NotificationPermission.requestPosting()) !== 'granted') return;
  const token = await getTokenWithRetry();
  if (token) Marketing.setPushToken(token);
}
