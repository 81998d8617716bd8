import { waitForAuth } from '@/api/auth/waiting';
import {
  HttpRequestUtility,
  handleErrorResponse,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import { operation } from '@/core/store/operation';
import { RegistryModel } from './models';

export const getAccountRegistries = operation(
  'getAccountRegistries',
  async (_: undefined, { getState }) => {
    await waitForAuth(getState);
    return requestAction(
      HttpRequestUtility.get(`${EnvironmentConfig.ZOVODAREZA_BASEURL}${API_PATHS.registry}`),
      responseToModels<RegistryModel[]>(RegistryModel),
      handleErrorResponse,
    );
  },
);
