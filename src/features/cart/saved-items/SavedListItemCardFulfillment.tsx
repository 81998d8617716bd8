import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { getState } from '@/core/store/store';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { addItemFromSavedListToCartEvent } from '@/features/saved-lists/events';
import { isBoughtOnItsPage, type SavedItemCard } from '@/features/saved-lists/items/savedItemCard';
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
  /** Where the item is added, for analytics. */
  origin: string;
  /** The button's title for products that can only be bought on their page. */
  viewTitle: string;
  variant?: GlobalButtonProps['variant'];
}

/** Adds a saved item to the cart. It also stays in its list. */
export function SavedListItemCardFulfillment({
  product,
  savedListId,
  navigateToProduct,
  origin,
  viewTitle,
  variant = 'small',
}: SavedListItemCardFulfillmentProps) {
  const dispatch = useAppDispatch();
  const isCartBusy = useAppSelector(selectIsPendingAddToCart);
  const { sku, name } = product;
  const isPageNeeded = isBoughtOnItsPage(product);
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

  return (
    <GlobalButton
      aria-valuetext={name}
      // A disabled button would be taller than a small one and move the list.
      isLoading={isCartBusy || isAdding}
      onPress={isPageNeeded ? navigateToProduct : add}
      renderIcon={isAdding ? (color) => <LoadingIndicator color={color} size={20} /> : undefined}
      title={isPageNeeded ? viewTitle : 'Add to cart'}
      variant={variant}
    />
  );
}
