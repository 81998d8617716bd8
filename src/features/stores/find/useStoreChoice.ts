import { useEffect, useState } from 'react';
import { AppAnalytics } from '@/core/reports/analytics';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { updateCart } from '@/features/cart/operations';
import { selectCartId } from '@/features/cart/selectors';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { setAlternativeSelectedStores } from '@/features/products/state/slice';
import { selectProductIsAvailableForPickup } from '@/features/variants/availability';
import { FeaturesWithFindAStore } from '@/features/variants/findAStoreContexts';
import { getStoreHours, setSelectedStoreId } from '../data/operations';
import { selectStore, selectStoreId, selectStoreIds, selectStoreKey } from '../data/selectors';
import { changeStoreEvent } from './events';

export interface FindAStoreParams {
  isChangeMyStore?: boolean;
  productId?: string;
  itemId?: string;
  initiallySelectedStoreId?: string;
  context?: FeaturesWithFindAStore;
}

/** The store marked first: the one given, the shopper's, or the first of the list. */
function useProposedStore(initial: string) {
  const storeIds = useAppSelector(selectStoreIds);
  const myStoreId = useAppSelector(selectStoreId);
  const [chosenId, setChosenId] = useState(initial);
  useEffect(() => {
    const mine = storeIds.includes(myStoreId) ? myStoreId : undefined;
    setChosenId(initial || mine || storeIds[0] || '');
  }, [initial, myStoreId, storeIds]);
  return [chosenId, setChosenId] as const;
}

/** The store being chosen, and what confirming it does for each purpose. */
export function useStoreChoice(
  { productId = '', itemId = '', initiallySelectedStoreId = '', context }: FindAStoreParams,
  isChangeMyStore: boolean,
) {
  const dispatch = useAppDispatch();
  const [chosenId, setChosenId] = useProposedStore(initiallySelectedStoreId);
  const [hasChanged, setHasChanged] = useState(false);
  const variantId = useParametricSelector(selectValidSelectedVariantId, productId);
  const store = useParametricSelector(selectStore, chosenId);
  const cartId = useAppSelector(selectCartId) ?? '';
  const cartLine = useAppSelector(({ cart }: RootState) => cart.itemEntities[itemId || productId]);
  const availability = useAppSelector((state) =>
    selectProductIsAvailableForPickup(state, {
      productId: productId || variantId,
      variantId,
      storeKey: selectStoreKey(state, chosenId),
    }),
  );

  const isForProduct = context === FeaturesWithFindAStore.ProductDetail;
  const isForCart = context === FeaturesWithFindAStore.Cart;
  const isCancel = productId !== '' && !(chosenId && hasChanged);
  const isOutOfStock = Boolean(productId || variantId) && availability !== 'available';

  const choose = (storeId: string) => {
    setChosenId(storeId);
    setHasChanged(storeId !== initiallySelectedStoreId);
  };

  const makeMyStore = () => {
    AppAnalytics.setUserProperty('preferred_store', chosenId);
    changeStoreEvent(chosenId);
    dispatch(setSelectedStoreId(chosenId));
    dispatch(getStoreHours(chosenId));
  };

  const confirm = () => {
    if (isCancel) return;
    if (isForProduct && productId && hasChanged) {
      dispatch(setAlternativeSelectedStores(chosenId, productId));
    } else if (isForCart && cartLine && hasChanged && chosenId !== cartLine.pickUpFromStoreId) {
      const { itemId: lineId, quantity } = cartLine;
      dispatch(
        updateCart({
          cartId,
          itemId: lineId,
          quantity,
          pickUpFromStoreId: chosenId,
          giftCardInfo: null,
        }),
      );
    } else makeMyStore();
  };

  const confirmTitle = isCancel ? 'Cancel' : 'Set Pick Up Store';
  return {
    chosenId,
    choose,
    confirm,
    confirmTitle: productId ? confirmTitle : 'Set as my store',
    isConfirmDisabled: !chosenId || (!isChangeMyStore && (isOutOfStock || !store?.pickupEligible)),
    canFilterByStock: (isForProduct && variantId !== '') || isForCart,
    variantId,
  };
}
