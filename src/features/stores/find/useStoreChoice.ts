import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectStoreId, selectStoreIds } from '../selectors';

/** The store selected in the list: at first the given one, the shopper's own, or the top one. */
export function useStoreChoice(initialId: string) {
  const storeIds = useAppSelector(selectStoreIds);
  const myStoreId = useAppSelector(selectStoreId);
  const listedId = storeIds.includes(myStoreId) ? myStoreId : storeIds[0];
  const proposedId = initialId || listedId || '';
  // The choice is discarded if the suggestion changes or the list is reloaded.
  const [choice, setChoice] = useState({ storeId: proposedId, proposedId, storeIds });
  const [hasChanged, setHasChanged] = useState(false);
  const holds = choice.proposedId === proposedId && choice.storeIds === storeIds;

  function choose(storeId: string) {
    setChoice({ storeId, proposedId, storeIds });
    setHasChanged(storeId !== initialId);
  }

  return { proposedId, chosenId: holds ? choice.storeId : proposedId, hasChanged, choose };
}
