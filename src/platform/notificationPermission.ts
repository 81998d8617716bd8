// biome-ignore lint/correctness/useReactNativePlatformComponents: used on Android only
import { PermissionsAndroid, Platform } from 'react-native';
import { type PermissionStatus, PushMessaging, type PushOptions } from './services/messaging';

export type { PermissionStatus };

const POST_NOTIFICATIONS = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
const FIRST_ANDROID_THAT_ASKS = 33;

const isAsked = () => Number(Platform.Version) >= FIRST_ANDROID_THAT_ASKS;

async function askForPosting(): Promise<PermissionStatus> {
  if (Platform.OS !== 'android') return 'unavailable';
  if (!isAsked()) return 'granted';
  const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS);
  return answer === 'never_ask_again' ? 'blocked' : answer;
}

let asking: Promise<PermissionStatus> | undefined;

/** Android answers "blocked" while another request is open, so all callers share one request. */
function requestPosting(): Promise<PermissionStatus> {
  asking ??= askForPosting().finally(() => {
    asking = undefined;
  });
  return asking;
}

/** The permission to show notifications. */
export const NotificationPermission = {
  async check(): Promise<PermissionStatus> {
    if (Platform.OS !== 'android') return PushMessaging.permissionStatus();
    const isGranted = !isAsked() || (await PermissionsAndroid.check(POST_NOTIFICATIONS));
    return isGranted ? 'granted' : 'denied';
  },
  request: (options?: PushOptions): Promise<PermissionStatus> =>
    Platform.OS === 'android' ? requestPosting() : PushMessaging.requestPermission(options),
};
