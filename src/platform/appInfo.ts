import * as Application from 'expo-application';

export const AppInfo = {
  version: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
};
