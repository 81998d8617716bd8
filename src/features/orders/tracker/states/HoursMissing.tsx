import { useRead } from '@/core/store/useRead';
import { getStoreHours, getStores } from '@/features/stores/operations';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import type { TrackedOrder } from '../trackedOrder';

/** Shown if the opening hours failed to load. Without them, the next step isn't known. */
export function HoursMissing({ storeId }: TrackedOrder) {
  const stores = useRead(getStores, undefined);
  const hours = useRead(getStoreHours, storeId);
  const { load, isPending } = storeId ? hours : stores;
  return <ErrorBox message={!isPending && 'The store’s hours didn’t load.'} onPress={load} />;
}
