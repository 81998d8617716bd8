import { NativeModules, Platform } from 'react-native';
import { AppInfo } from './appInfo';

/** How the app identifies itself to servers. Only the retailer's own build has `RNUserAgent`. */
export const userAgent: string =
  NativeModules.RNUserAgent?.userAgent ??
  `Quorvel/${AppInfo.version} (${Platform.OS} ${Platform.Version})`;
