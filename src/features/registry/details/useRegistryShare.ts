import { useParametricSelector } from '@/core/store/hooks';
import { Share } from '@/platform/share';
import { shareRegistryEvent } from '../events';
import { selectRegistryById } from './selectors';

/** Returns a function that shares the link to a registry with another app. */
export function useRegistryShare(registryId: string): () => Promise<void> {
  const registry = useParametricSelector(selectRegistryById, registryId);
  return async () => {
    if (!registry?.customLink) return;
    shareRegistryEvent(registryId, registry.registryType);
    try {
      await Share.text(registry.customLink);
    } catch (error) {
      console.debug('Error sharing registry:', error);
    }
  };
}
