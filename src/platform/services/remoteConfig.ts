import { firebaseService } from './firebase';

const remoteConfig = firebaseService('Remote configuration', () => {
  const library: typeof import('@react-native-firebase/remote-config') = require('@react-native-firebase/remote-config');
  return { ...library, config: library.getRemoteConfig() };
});

export type RemoteValue = { asNumber(): number; asBoolean(): boolean; asString(): string };
export type RemoteDefaults = Record<string, string | number | boolean>;
export type RemoteSettings = { fetchTimeMillis: number; minimumFetchIntervalMillis: number };

/** Settings that the retailer can change remotely. Rejects if they can't be fetched. */
export const RemoteConfig = {
  async setDefaults(defaults: RemoteDefaults): Promise<void> {
    const service = remoteConfig();
    if (service) service.config.defaultConfig = defaults;
  },
  async setSettings(settings: RemoteSettings): Promise<void> {
    const service = remoteConfig();
    if (!service) return;
    service.config.settings = {
      fetchTimeoutMillis: settings.fetchTimeMillis,
      minimumFetchIntervalMillis: settings.minimumFetchIntervalMillis,
    };
  },
  async fetchAndActivate(): Promise<void> {
    const service = remoteConfig();
    await service?.fetchAndActivate(service.config);
  },
  getAll(): Record<string, RemoteValue> {
    const service = remoteConfig();
    return service ? service.getAll(service.config) : {};
  },
};
