import Constants from 'expo-constants';

export const AppInfo: typeof import('./appInfo').AppInfo = {
  version: Constants.expoConfig?.version ?? '',
  build: String(Constants.expoConfig?.android?.versionCode ?? 1),
};
