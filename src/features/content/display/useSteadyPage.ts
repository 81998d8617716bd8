import { useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { selectIsShopperKnown } from '@/api/account/selectors';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { knownRatio, measureRatio } from '@/ui/controls/pictureRatio';
import { picturesIn } from '../documents/picture';
import { createSelectSlotContentModule, selectDeliveryIds } from '../documents/selectors';

const MODULES_AT_TOP = 3;
const MAX_WAIT = 600;
const NO_IDS: string[] = [];

/**
 * The ids of a page's modules, in order. Empty until the page's first images have loaded, and until
 * the account has loaded if the first modules depend on it. This keeps the content in place when
 * the shopper starts to read. On slow networks, the page appears after a short time anyway.
 */
export function useSteadyPage(pageKey: string) {
  const store = useStore<RootState>();
  const latestIds = useParametricSelector(selectDeliveryIds, pageKey);
  const isShopperKnown = useAppSelector(selectIsShopperKnown);
  const [deliveryIds, setDeliveryIds] = useState(NO_IDS);

  useLayoutEffect(() => {
    const show = () => setDeliveryIds(latestIds);
    const moduleOf = createSelectSlotContentModule();
    const top = latestIds.slice(0, MODULES_AT_TOP).map((id) => moduleOf(store.getState(), id));
    const isTopKnown = isShopperKnown || top.every((module) => module !== undefined);
    const pictures = top.flatMap(picturesIn);
    if (isTopKnown && pictures.every(knownRatio)) return show();

    let isCurrent = true;
    const timer = setTimeout(show, MAX_WAIT);
    // The images can load while the account is still loading.
    const arePicturesThere = Promise.all(pictures.map(measureRatio));
    if (isTopKnown) arePicturesThere.then(() => isCurrent && show());
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [latestIds, isShopperKnown, store]);

  return { deliveryIds, isComing: deliveryIds !== latestIds };
}
