import { waitForAuth } from '@/api/auth/waiting';
import { mobileApi, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { operation } from '@/core/store/operation';
import { RegistryModel } from './models';

export const getAccountRegistries = operation(
  'getAccountRegistries',
  async (_: undefined, { getState }) => {
    await waitForAuth(getState);
    return modelsOf(mobileApi.get(API_PATHS.registry), RegistryModel);
  },
);
