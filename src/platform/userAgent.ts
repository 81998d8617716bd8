import { NativeModules, Platform } from 'react-native';
import { AppInfo } from './appInfo';

/** How the app names itself to servers. The retailer's own build brings the module `RNUserAgent`. */
export const userAgent: string =
  NativeModules.RNUserAgent?.userAgent ??
  `Quorvel/${AppInfo.version} (${Platform.OS} ${Platform.Version})`;
