export type { RemoteDefaults, RemoteSettings, RemoteValue } from './remoteConfig';

const TRUE_TEXTS = /^(1|true|t|yes|y|on)$/i;

const remoteValue = (value: unknown) => ({
  asNumber: () => Number(value) || 0,
  asBoolean: () => TRUE_TEXTS.test(String(value)),
  asString: () => String(value),
});

let defaults: Record<string, unknown> = {};
let fetched: Record<string, unknown> = {};
let timeout = 60_000;

const ADDRESS = `${process.env.EXPO_PUBLIC_SANDBOX_URL ?? ''}/remote-config`;

/** Gets the settings from the sandbox. By default, this is the server that the page came from. */
export const RemoteConfig: typeof import('./remoteConfig').RemoteConfig = {
  async setDefaults(values) {
    defaults = values;
  },
  async setSettings({ fetchTimeMillis }) {
    timeout = fetchTimeMillis;
  },
  async fetchAndActivate() {
    const answer = await fetch(ADDRESS, { signal: AbortSignal.timeout(timeout) });
    if (!answer.ok) throw new Error(`Remote configuration answered ${answer.status}`);
    fetched = await answer.json();
  },
  getAll: () =>
    Object.fromEntries(
      Object.entries({ ...defaults, ...fetched }).map(([name, value]) => [
        name,
        remoteValue(value),
      ]),
    ),
};
