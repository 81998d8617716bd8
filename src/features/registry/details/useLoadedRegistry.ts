import { useEffectEvent, useLayoutEffect } from 'react';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { useIsShown } from '@/ui/screens/useIsShown';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { getRegistryById } from '../loading';
import { selectIsDeletingRegistry, selectIsLoadingRegistry } from '../selectors';
import { selectRegistryById } from './selectors';

/**
 * Returns a registry that is loaded by the page that opened it. If that failed, loads it again when
 * the shopper returns to the page.
 */
export function useLoadedRegistry(registryId: string) {
  const dispatch = useAppDispatch();
  const registry = useParametricSelector(selectRegistryById, registryId);
  const isLoading = useParametricSelector(selectIsLoadingRegistry, registryId);
  const isDeleting = useParametricSelector(selectIsDeletingRegistry, registryId);
  const isShown = useIsShown();
  const load = useEffectEvent(() => {
    if (!registry && !isLoading) dispatch(getRegistryById(registryId));
  });
  useLayoutEffect(() => {
    if (isShown) load();
  }, [isShown]);
  useRefreshWhenShown([useRead(getRegistryById, registryId)]);

  // While a page closes after its registry was deleted, don't show an error.
  return {
    registry: isLoading ? undefined : registry,
    isBusy: isLoading || isDeleting || !(registry || isShown),
  };
}
