/*
 * Describes the installed app with values read once at start, where an unknown one becomes an
 * empty string.
 */
import * as Application from 'expo-application';
import Constants from 'expo-constants';

export const AppInfo = {
  id: Application.applicationId ?? '',
  version: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
  /** The framework and its version. */
  runtime: `Expo ${Constants.expoConfig?.sdkVersion ?? 'Unknown'}`,
};
