import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectStoreId, selectStoreIds } from '../selectors';

/**
 * The store selected in the list: the one that the shopper has tapped, as long as it is listed.
 * Without one, the given store, the shopper's own, or the top one.
 */
export function useStoreChoice(initialId: string) {
  const storeIds = useAppSelector(selectStoreIds);
  const myStoreId = useAppSelector(selectStoreId);
  const listedId = storeIds.includes(myStoreId) ? myStoreId : storeIds[0];
  const [tapped, setTapped] = useState({ storeId: '', proposedId: '' });
  const isKept = storeIds.includes(tapped.storeId);
  // The list scrolls to each new suggestion, so there is none after a tap.
  const proposedId = isKept ? tapped.proposedId : initialId || listedId || '';

  return {
    proposedId,
    chosenId: isKept ? tapped.storeId : proposedId,
    hasChanged: isKept && tapped.storeId !== initialId,
    choose: (storeId: string) => setTapped({ storeId, proposedId }),
  };
}
