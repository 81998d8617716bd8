import { useEffectEvent, useLayoutEffect } from 'react';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { useIsShown } from '@/ui/screens/useIsShown';
import { getRegistryById } from '../operations';
import { selectIsDeletingRegistry, selectIsLoadingRegistry } from '../selectors';
import { selectRegistryById } from './selectors';

/**
 * A registry that whoever has opened its page has asked for. Who comes back to the page after a
 * failure finds it loaded anew.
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

  // A page that is closing, as it does after its registry is deleted, has nothing more to report.
  return {
    registry: isLoading ? undefined : registry,
    isBusy: isLoading || isDeleting || !(registry || isShown),
  };
}
