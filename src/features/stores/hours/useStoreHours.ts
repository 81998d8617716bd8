import { useEffect } from 'react';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { readStoreHours } from '../operations';
import { selectStoreHoursByIdString } from './selectors';

/**
 * Today's opening hours of a store in words, or null while they are unknown. Loads them if
 * necessary: only those of the shopper's own store are loaded with the list of stores. Also keeps
 * them fresh, because a store may close early.
 */
export function useStoreHours(storeId: string): string | null {
  const dispatch = useAppDispatch();
  const isEnabled = useFeatureFlag('storeHoursEnabled');
  const hours = useParametricSelector(selectStoreHoursByIdString, storeId);
  const mustRead = isEnabled && storeId !== '' && hours === null;
  useEffect(() => {
    if (mustRead) dispatch(readStoreHours(storeId));
  }, [dispatch, mustRead, storeId]);
  const read = useRead(readStoreHours, storeId);
  useRefreshWhenShown(isEnabled ? [read] : []);
  return hours;
}
