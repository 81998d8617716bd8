/*
 * Hands requests and responses to the native bot defence. Each call runs inside `guarded`, and
 * skips the module if the build doesn't have it.
 */
import { NativeModules } from 'react-native';
import { guarded } from '../optionalModule';

type Headers = Record<string, string>;

const NAME = 'The bot defence';

/** Only the retailer's own build has `MobileShieldModule`. Without it, no headers are added. */
const shield: {
  start(userAgent: string, apiHost: string): unknown;
  getHeaders(pathPrefix?: string): Promise<Headers | null>;
  checkResponse(pathPrefix: string | undefined, status: number, headers: Headers): unknown;
} | null = NativeModules.MobileShieldModule;

export const MobileShield = {
  async start(userAgent: string, apiHost: string): Promise<void> {
    await guarded(NAME, () => shield?.start(userAgent, apiHost));
  },
  // The module may be missing or answer null. Both become an empty object, so callers can add the
  // result to their headers without a check.
  getHeaders: async (pathPrefix?: string): Promise<Headers> =>
    (await guarded(NAME, () => shield?.getHeaders(pathPrefix))) ?? {},
  async checkResponse(
    pathPrefix: string | undefined,
    status: number,
    headers: Headers,
  ): Promise<void> {
    await guarded(NAME, () => shield?.checkResponse(pathPrefix, status, headers));
  },
};
