import type { AppDispatch, RootState } from '@/core/store/state';
import type { CartModel } from '@/features/cart/models';
import { getRegistryById } from './loading';

/**
 * Reloads the open registries that an order had gifts for, so that their pages show what was
 * bought.
 */
export const reloadRegistriesOf =
  (ordered: CartModel | null) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const opened = Object.keys(getState().registry.registries);
    for (const id of opened) {
      if (ordered?.items.some(({ registryId }) => registryId === id)) dispatch(getRegistryById(id));
    }
  };
