import type { AxiosResponse } from 'axios';
import { EnvironmentConfig } from '@/core/config/environment';
import { MobileShield } from '@/platform/services/botDefence';
import { userAgent } from '@/platform/userAgent';

/**
 * Returns the API version and the first segment of a URL's path, such as "/v5/cart". Undefined
 * unless the host ends in ".com", because only such hosts are protected.
 */
export const formatPath = (address: string): string | undefined =>
  address.split('.com')[1]?.split('/').slice(0, 3).join('/');

export const BotDefence = {
  start: () => MobileShield.start(userAgent, EnvironmentConfig.ZOVODAREZA_BASE_HOST),

  protectedHeadersResponse: (address = '') => MobileShield.getHeaders(formatPath(address)),

  checkProtectedResponse: (address = '', { status, headers }: AxiosResponse) =>
    MobileShield.checkResponse(
      formatPath(address),
      status,
      Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)])),
    ),
};
