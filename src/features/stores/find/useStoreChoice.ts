import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectStoreId, selectStoreIds } from '../data/selectors';

/** The store marked in the list: first the one given, the shopper's own, or the top one. */
export function useStoreChoice(initialId: string) {
  const storeIds = useAppSelector(selectStoreIds);
  const myStoreId = useAppSelector(selectStoreId);
  const [chosenId, setChosenId] = useState(initialId);
  const [hasChanged, setHasChanged] = useState(false);

  useEffect(() => {
    const listedId = storeIds.includes(myStoreId) ? myStoreId : storeIds[0];
    setChosenId(initialId || listedId || '');
  }, [initialId, myStoreId, storeIds]);

  function choose(storeId: string) {
    setChosenId(storeId);
    setHasChanged(storeId !== initialId);
  }

  return { chosenId, hasChanged, choose };
}
