import { applicationId } from 'expo-application';
import { Linking, Platform } from 'react-native';

export const ANDROID = 'android';
export const IOS = 'ios';

export const isIOS = (): boolean => Platform.OS === IOS;

/** Also true in browsers, which run the Android app. */
export const isAndroid = (): boolean => !isIOS();

/** False in browsers. */
export const isPhone = (): boolean => Platform.OS !== 'web';

/** Opens the app's page in the phone's settings. Does nothing in browsers. */
export async function showAppSettings(): Promise<void> {
  if (isPhone()) await Linking.openSettings();
}

export async function showAppNotificationSettings(): Promise<void> {
  if (Platform.OS !== ANDROID) return showAppSettings();
  await Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
    { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
  ]);
}
