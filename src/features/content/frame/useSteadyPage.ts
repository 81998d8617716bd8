import { useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { selectIsShopperKnown } from '@/api/account/selectors';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { knownRatio, measureRatio } from '@/ui/controls/pictureRatio';
import { createSelectSlotContentModule, selectDeliveryIds } from '../documents/selectors';
import { picturesIn } from '../parts/picture';

const AT_FIRST_SIGHT = 3;
const LONGEST_WAIT = 600;
const NO_IDS: string[] = [];

/**
 * What a page shows, in order, as soon as its first pictures have come and nothing at its top waits
 * to know who is shopping. What the shopper begins to read then stays in its place. A slow network
 * only gets a moment.
 */
export function useSteadyPage(pageKey: string) {
  const store = useStore<RootState>();
  const latestIds = useParametricSelector(selectDeliveryIds, pageKey);
  const isShopperKnown = useAppSelector(selectIsShopperKnown);
  const [deliveryIds, setDeliveryIds] = useState(NO_IDS);

  useLayoutEffect(() => {
    const show = () => setDeliveryIds(latestIds);
    const moduleOf = createSelectSlotContentModule();
    const top = latestIds.slice(0, AT_FIRST_SIGHT).map((id) => moduleOf(store.getState(), id));
    const isTopKnown = isShopperKnown || top.every((module) => module !== undefined);
    const pictures = top.flatMap(picturesIn);
    if (isTopKnown && pictures.every(knownRatio)) return show();

    let isCurrent = true;
    const timer = setTimeout(show, LONGEST_WAIT);
    // The pictures are on their way while it is still asked who is shopping.
    const arePicturesThere = Promise.all(pictures.map(measureRatio));
    if (isTopKnown) arePicturesThere.then(() => isCurrent && show());
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [latestIds, isShopperKnown, store]);

  return { deliveryIds, isComing: deliveryIds !== latestIds };
}
