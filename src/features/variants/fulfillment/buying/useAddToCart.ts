/*
 * Turns a tap on the button into a cart request, or into a prompt if something is missing. The tap
 * handler first checks whether the product can be added, and then one snapshot of the store
 * supplies the delivery method, store, services and gift card details. Services are added in a
 * second step, because they need the cart that the first one returns. The busy state covers both
 * steps.
 */
import { use, useState } from 'react';
import { addToast, failureToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import { untilSettled } from '@/core/store/operation';
import { getState } from '@/core/store/store';
import { addServices } from '@/features/cart/adding/addServices';
import { addToCart } from '@/features/cart/adding/addToCart';
import type { CartModel } from '@/features/cart/models';
import { selectIsPendingAddToCart } from '@/features/cart/selectors';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { selectHasValidOrderOptions } from '@/features/products/details/orderOptions';
import type { ProductDetails } from '@/features/products/details/productDetails';
import {
  selectIsGiftCard,
  selectSelectedFulfillmentMethod,
} from '@/features/products/details/selectors';
import { useRestrictedItem } from '@/features/products/opening/useRestrictedItem';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { clearGiftCardRecipient } from '@/features/products/state/slice';
import { useAskForOptions } from '@/features/products/useAskForOptions';
import { selectProductSpecificStoreId } from '@/features/stores/productStores';
import { selectStoreKey } from '@/features/stores/selectors';
import { BELOW_MINIMUM } from '@/features/wallet/gift-cards/buying/amount';
import { useProductCount } from '../quantity/ProductCountContext';
import { useGiftCardValue } from './GiftCardValueContext';
import { giftCardInfoOf } from './giftCardInfo';
import { useSelectedServices } from './SelectedServicesContext';
import { selectServiceAddOns } from './serviceAddOns';

/**
 * Adds the chosen variant to the cart, together with the selected services. Changes that the
 * shopper makes after the tap have no effect.
 */
export function useAddToCart(
  { name }: ProductDetails,
  handleShowBottomSheet: () => void,
  productKey?: string,
) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const [quantity] = useProductCount();
  const giftCard = useGiftCardValue();
  const { selectedServices, setSelectedServices } = useSelectedServices();
  const { isRestrictedItem, goToRestrictedItem } = useRestrictedItem();
  const askForOptions = useAskForOptions(productId);
  const [isAdding, setIsAdding] = useState(false);

  async function add(itemId: string) {
    // Read once at the tap and used for everything below, so that a store or delivery method
    // chosen while the request runs doesn't leak into it.
    const state = getState();
    const addToCartType = selectSelectedFulfillmentMethod(state, productId);
    const pickUpFromStoreKey = selectStoreKey(
      state,
      selectProductSpecificStoreId(state, productId),
    );
    const offered = selectServiceAddOns(state, productId).map(({ sku }) => sku);
    // A service can stay selected after the delivery method has changed, so only those offered now
    // are sent. With A and B selected but only B and C offered, this gives B.
    const serviceSkus = selectedServices.filter((sku) => offered.includes(sku));
    // Must be read before the request, since addServices gets the cart from before the addition as
    // well as the new one.
    const before = state.cart.cartDetails;

    // Runs after the product is in the cart. If a service fails, the shopper sees a message, but
    // the product stays, the selection is cleared and the sheet still opens. With no service to
    // send, the selection is left alone.
    async function finish(cart: CartModel) {
      if (serviceSkus.length > 0) {
        const services = { itemId, before, cart, serviceSkus, pickUpFromStoreKey };
        const hasAll = await dispatch(addServices(services));
        if (!hasAll) {
          dispatch(failureToast('Failed to add service add-on(s) to cart'));
        }
        setSelectedServices([]);
      }
      handleShowBottomSheet();
    }

    // Set by onSuccess, which doesn't wait for the services itself. It stays undefined after a
    // failure, and awaiting it then does nothing.
    let end: Promise<void> | undefined;
    const addition = dispatch(
      addToCart({
        payload: {
          addToCartType,
          giftCardInfo: giftCardInfoOf(state, productId, giftCard),
          itemId,
          productId: productKey,
          quantity,
          name,
          pickUpFromStoreId: addToCartType === AddToCartTypes.BOPIS ? pickUpFromStoreKey : null,
        },
        onSuccess: (cart) => {
          // Only clear the recipient after a success, so that the shopper can try again.
          dispatch(clearGiftCardRecipient(productId));
          if (cart) end = finish(cart);
        },
      }),
    );
    await untilSettled(addition);
    await end;
  }

  async function onPressAddToCart() {
    // Reads the store at the tap rather than at the last render, so that a quick second tap
    // already sees the pending request.
    const state = getState();
    const itemId = selectValidSelectedVariantId(state, productId);
    // Ignore a quick second tap.
    if (selectIsPendingAddToCart(state)) return;
    // Comes before the check of the options: a restricted product leads elsewhere even if no
    // variant is chosen, and then itemId is empty.
    if (isRestrictedItem) {
      goToRestrictedItem(itemId, name || '(not set)');
    } else if (!itemId || !selectHasValidOrderOptions(state, productId)) {
      askForOptions();
    } else if (selectIsGiftCard(state, productId) && !giftCard.giftCardValue) {
      // Reached when the gift card has no value or a value of 0. The text also serves as the ID of
      // the toast.
      dispatch(addToast({ id: BELOW_MINIMUM, message: BELOW_MINIMUM, icon: 'alert' }));
    } else {
      setIsAdding(true);
      await add(itemId);
      setIsAdding(false);
    }
  }

  return { isAdding, onPressAddToCart };
}
