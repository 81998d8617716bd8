import { isDev } from '@/core/config/buildEnvironment';
import { logNonFatal } from '@/core/reports/crashLogger';
import { dispatch } from '@/core/store/store';
import { RemoteConfig, type RemoteValue } from '@/platform/remoteConfig';
import { RemoteConfigDefaults } from './defaults';
import { setConfig } from './slice';

const FETCH_TIMEOUT = 6000;
const SHORTEST_INTERVAL = isDev() ? 6000 : 360_000;

/** The value in the type of its default. */
function readAs(value: RemoteValue, standard: unknown): string | number | boolean {
  if (typeof standard === 'number') return value.asNumber();
  if (typeof standard === 'boolean') return value.asBoolean();
  return value.asString();
}

/** Puts the activated values in force; the default stands for each that the service lacks. */
export function processRemoteConfigData(): void {
  const values = RemoteConfig.getAll();
  const fetched = Object.entries(RemoteConfigDefaults).flatMap(([key, standard]) => {
    const value = values[key];
    return value ? [[key, readAs(value, standard)]] : [];
  });
  dispatch(setConfig({ ...RemoteConfigDefaults, ...Object.fromEntries(fetched) }));
}

/** Loads the retailer's settings. After a failure those in force stay. */
export async function getRemoteConfig(): Promise<void> {
  try {
    await RemoteConfig.setDefaults(RemoteConfigDefaults);
    await RemoteConfig.setSettings({
      fetchTimeMillis: FETCH_TIMEOUT,
      minimumFetchIntervalMillis: SHORTEST_INTERVAL,
    });
    await RemoteConfig.fetchAndActivate();
    processRemoteConfigData();
  } catch (fault) {
    logNonFatal(fault, 'getRemoteConfig');
  }
}
