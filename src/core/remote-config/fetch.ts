import { isDev } from '@/core/config/buildEnvironment';
import { logNonFatal } from '@/core/reports/crashLogger';
import { dispatch } from '@/core/store/store';
import { RemoteConfig, type RemoteValue } from '@/platform/services/remoteConfig';
import { RemoteConfigDefaults } from './defaults';
import { setConfig } from './slice';

// In milliseconds.
const FETCH_TIMEOUT = 6000;
const MIN_FETCH_INTERVAL = isDev() ? 6000 : 360_000;

/** Converts a fetched value to the type of its default. */
function readAs(value: RemoteValue, defaultValue: unknown): string | number | boolean {
  if (typeof defaultValue === 'number') return value.asNumber();
  if (typeof defaultValue === 'boolean') return value.asBoolean();
  return value.asString();
}

/** Copies the fetched settings to the store. Settings that weren't fetched get their default. */
export function processRemoteConfigData(): void {
  const values = RemoteConfig.getAll();
  const fetched = Object.entries(RemoteConfigDefaults).flatMap(([key, defaultValue]) => {
    const value = values[key];
    return value ? [[key, readAs(value, defaultValue)]] : [];
  });
  dispatch(setConfig({ ...RemoteConfigDefaults, ...Object.fromEntries(fetched) }));
}

/** Fetches the remote settings. If that fails, the current ones stay in use. */
export async function getRemoteConfig(): Promise<void> {
  try {
    await RemoteConfig.setDefaults(RemoteConfigDefaults);
    await RemoteConfig.setSettings({
      fetchTimeMillis: FETCH_TIMEOUT,
      minimumFetchIntervalMillis: MIN_FETCH_INTERVAL,
    });
    await RemoteConfig.fetchAndActivate();
    processRemoteConfigData();
  } catch (fault) {
    logNonFatal(fault, 'getRemoteConfig');
  }
}
