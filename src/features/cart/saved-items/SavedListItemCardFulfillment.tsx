import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { getState } from '@/core/store/store';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { useRestrictedItem } from '@/features/products/opening/useRestrictedItem';
import { addItemFromSavedListToCartEvent } from '@/features/saved-lists/events';
import type { SavedItemCard } from '@/features/saved-lists/items/savedItemCard';
import { selectSavedListName } from '@/features/saved-lists/selectors';
import { selectStoreId, selectStoreKey } from '@/features/stores/selectors';
import { GlobalButton, type GlobalButtonProps } from '@/ui/buttons/GlobalButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { addToCart } from '../adding/addToCart';
import { selectCartId, selectIsPendingAddToCart, selectIsPendingId } from '../selectors';

/** How to deliver a saved item without asking the shopper; undefined if that isn't possible. */
function deliveryOf(state: RootState, { canBeShipped, canBePickedUp }: SavedItemCard) {
  if (!selectCartId(state)) return undefined;
  if (canBeShipped) return { addToCartType: AddToCartTypes.SHIP };
  const pickUpFromStoreId = selectStoreKey(state, selectStoreId(state));
  return canBePickedUp && pickUpFromStoreId
    ? { addToCartType: AddToCartTypes.BOPIS, pickUpFromStoreId }
    : undefined;
}

interface SavedListItemCardFulfillmentProps {
  product: SavedItemCard;
  savedListId: string;
  navigateToProduct: () => void;
  /** For products that can only be bought on their page. */
  shouldNavigateToProduct?: boolean;
  /** Where the item is added, for analytics. */
  origin: string;
  title?: string;
  variant?: GlobalButtonProps['variant'];
}

/** Adds a saved item to the cart. It also stays in its list. */
export function SavedListItemCardFulfillment({
  product,
  savedListId,
  navigateToProduct,
  shouldNavigateToProduct = false,
  origin,
  title = 'Add to cart',
  variant = 'small',
}: SavedListItemCardFulfillmentProps) {
  const dispatch = useAppDispatch();
  const { goToRestrictedItem } = useRestrictedItem();
  const isCartBusy = useAppSelector(selectIsPendingAddToCart);
  const { sku, name, isRestricted } = product;
  const isAdding = useParametricSelector(selectIsPendingId, sku);

  function add() {
    const state = getState();
    // Ignore a quick second tap.
    if (selectIsPendingAddToCart(state)) return;
    const delivery = deliveryOf(state, product);
    if (!delivery) {
      dispatch(failureToast('Error adding to cart'));
      return navigateToProduct();
    }
    dispatch(
      addToCart({
        payload: { ...delivery, itemId: sku, quantity: 1, giftCardInfo: null, name },
        onSuccess() {
          const list = selectSavedListName(getState(), savedListId);
          addItemFromSavedListToCartEvent(sku, origin, list);
          const message = `Successfully added ${name} to cart`;
          dispatch(successToast(message));
        },
        onError: () => dispatch(failureToast(`Error adding ${name} to cart`)),
      }),
    );
  }

  function press() {
    if (shouldNavigateToProduct) navigateToProduct();
    else if (isRestricted) goToRestrictedItem(sku, name || '(not set)');
    else add();
  }

  return (
    <GlobalButton
      aria-valuetext={name}
      // A disabled button would be taller than a small one and move the list.
      isLoading={isCartBusy || isAdding}
      onPress={press}
      renderIcon={isAdding ? (color) => <LoadingIndicator color={color} size={20} /> : undefined}
      title={title}
      variant={variant}
    />
  );
}
