import * as Application from 'expo-application';
import Constants from 'expo-constants';

export const AppInfo = {
  version: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
  /** What the app is built on. */
  runtime: `Expo ${Constants.expoConfig?.sdkVersion ?? 'Unknown'}`,
};
