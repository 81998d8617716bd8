import type { AppDispatch, RootState } from '@/core/store/state';
import type { CartModel } from '@/features/cart/models';
import { getRegistryById } from './operations';

/** Who goes back to the page of a registry finds there what they have just bought for it. */
export const reloadRegistriesOf =
  (ordered: CartModel | null) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    const opened = Object.keys(getState().registry.registries);
    for (const id of opened) {
      if (ordered?.items.some(({ registryId }) => registryId === id)) dispatch(getRegistryById(id));
    }
  };
