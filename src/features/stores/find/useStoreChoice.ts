import { useEffect, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectStoreId, selectStoreIds } from '../data/selectors';

/** The store marked in the list: first the one given, the shopper's own, or the top one. */
export function useStoreChoice(initialId: string) {
  const storeIds = useAppSelector(selectStoreIds);
  const myStoreId = useAppSelector(selectStoreId);
  const listedId = storeIds.includes(myStoreId) ? myStoreId : storeIds[0];
  const proposedId = initialId || listedId || '';
  const [chosenId, setChosenId] = useState(proposedId);
  const [hasChanged, setHasChanged] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a list that was loaded anew proposes anew
  useEffect(() => setChosenId(proposedId), [proposedId, storeIds]);

  function choose(storeId: string) {
    setChosenId(storeId);
    setHasChanged(storeId !== initialId);
  }

  return { proposedId, chosenId, hasChanged, choose };
}
