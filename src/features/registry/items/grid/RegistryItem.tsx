/*
 * Connects an item's card to the store, navigation and sheets. It reads the pending and price
 * state, handles adding to the cart itself, and asks the parent to open a sheet for editing or
 * marking as purchased. The card gets a version without purchases when details are hidden, while
 * the callbacks pass on the item as received.
 */
import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { addRegistryItemToCart } from '@/features/cart/adding/addRegistryItemToCart';
import { selectIsPendingId } from '@/features/cart/selectors';
import { selectHidesSavedPrice } from '@/features/products/details/restriction';
import { useRestrictedItem } from '@/features/products/opening/useRestrictedItem';
import { useOpenSavedItem } from '@/features/saved-lists/items/useOpenSavedItem';
import type { RegistryItemModel } from '../../models';
import { RegistryItemCard } from '../card/RegistryItemCard';
import { asIfUnbought } from '../quantities';
import type { ItemSheet } from './RegistryItemSheet';

interface RegistryItemProps {
  item: RegistryItemModel;
  registryId: string;
  isOwner: boolean;
  hideDetails: boolean;
  /**
   * The parent owns the open sheet; this component only says which type to open and for which
   * item.
   */
  openSheet: (sheet: ItemSheet) => void;
}

/** An item with all its actions. */
export function RegistryItem({
  item,
  registryId,
  isOwner,
  hideDetails,
  openSheet,
}: RegistryItemProps) {
  const dispatch = useAppDispatch();
  const openProduct = useOpenSavedItem('registry');
  const { goToRestrictedItem } = useRestrictedItem();
  const { sku, name, isRestricted } = item;
  const hidePrice = useParametricSelector(selectHidesSavedPrice, isRestricted);
  // The cart tracks pending additions by sku, not by the registry item's id.
  const isPendingAddToCart = useParametricSelector(selectIsPendingId, sku);

  // Restricted items leave for their own flow before anything is added to the cart. The pending
  // check reads the store at the time of the tap, because isPendingAddToCart is from the last
  // render and may be out of date when two taps follow quickly.
  function addToCart() {
    if (isRestricted) return goToRestrictedItem(sku, name || '(not set)');
    // Ignore a second tap.
    if (selectIsPendingId(getState(), sku)) return;
    // Each tap adds one piece. The registryId goes along with the sku, which ties the cart request
    // to this registry.
    dispatch(
      addRegistryItemToCart({
        payload: { sku, quantity: 1, registryId },
        onSuccess: () => dispatch(successToast(`${name || 'Item'} added to cart`)),
        // The fallback text also replaces an empty reason.
        onError: (reason) =>
          dispatch(failureToast(reason || 'Unable to add item to cart. Please try again.')),
      }),
    );
  }

  // Sheets are opened with the original item even when details are hidden, since RegistryItemSheet
  // applies asIfUnbought itself.
  return (
    <RegistryItemCard
      hideDetails={hideDetails}
      hidePrice={hidePrice}
      isOwner={isOwner}
      isPendingAddToCart={isPendingAddToCart}
      item={hideDetails ? asIfUnbought(item) : item}
      onPress={() => openProduct(item)}
      onPressActions={() => openSheet({ type: 'edit', item })}
      onPressAddToCart={addToCart}
      onPressMarkPurchased={() => openSheet({ type: 'purchase', item })}
      registryId={registryId}
    />
  );
}
