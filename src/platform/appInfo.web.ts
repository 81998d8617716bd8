/*
 * Fills the same fields from the Expo config, since a page has no installed package.
 */
import Constants from 'expo-constants';

const config = Constants.expoConfig;

export const AppInfo: typeof import('./appInfo').AppInfo = {
  id: config?.android?.package ?? '',
  version: config?.version ?? '',
  build: String(config?.android?.versionCode ?? 1),
  runtime: `Expo ${config?.sdkVersion ?? 'Unknown'}`,
};
