import { createAction } from '@reduxjs/toolkit';
import { HttpStatusCodes } from '@/api/http/status';
import { own } from '@/core/records/own';
import { operation } from '@/core/store/operation';
import { RegistryApi } from './api';

/**
 * All operations on a registry share this resource, so that an older response never undoes a newer
 * change.
 */
export const resourceOf = (registryId: string) => `registry ${registryId}`;

export const getAccountRegistries = operation('getAccountRegistries', (_: undefined) =>
  RegistryApi.getAccountRegistries(),
);

/** A registry with this id was deleted elsewhere. */
export const registryGone = createAction<string>('registry/gone');

export const getRegistryById = operation(
  'getRegistryById',
  async (registryId: string, { dispatch, getState, hasLeft }) => {
    const result = await RegistryApi.getRegistryById(registryId);
    if (result.status === HttpStatusCodes.NOT_FOUND && !hasLeft()) {
      dispatch(registryGone(registryId));
      if (own(getState().registry.accountRegistries, registryId)) dispatch(getAccountRegistries());
    }
    return result;
  },
  { resource: resourceOf },
);
