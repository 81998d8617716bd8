/*
 * Dispatches the operations that add and remove list items, and turns their outcome into toasts
 * and an analytics event. Each toast's action leads on from there: "View" opens the saved tab, and
 * "Undo" dispatches the add operation again.
 */
import { useNavigation } from '@react-navigation/native';
import { addToast, failureToast } from '@/core/messages/toasts';
import { own } from '@/core/records/own';
import { BottomTabs } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import type { SavedListRemoval } from '../api';
import { addItemToSavedListPDPEvent } from '../events';
import { addSavedListItem, deleteSavedListItem } from '../operations';

interface Saving {
  savedListId: string;
  /**
   * The id to save, which needn't be a product's own: `useSavedListButton` passes a variant's SKU,
   * except for gift cards.
   */
  productId: string;
  /** The cart line to move to the list. */
  cartItemId?: string;
}

/** Functions that save products to lists and remove them. They show the result in a toast. */
export function useSavedListActions() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  function addToSavedListAction(saving: Saving) {
    const { productId, savedListId } = saving;
    dispatch(
      addSavedListItem({
        payload: { ...saving, quantity: 1 },
        onSuccess() {
          addItemToSavedListPDPEvent(productId, 'textButton', savedListId);
          dispatch(
            addToast({
              message: 'Added to list',
              icon: 'heart',
              actionLabel: 'View',
              actionCallback: () => navigation.navigate(BottomTabs.SAVED),
            }),
          );
        },
      }),
    );
  }

  function deleteFromSavedListAction({ savedListId, itemId }: SavedListRemoval) {
    // Found before the removal starts, because undoing needs the SKU and not the id of the list
    // entry. An item that isn't loaded falls back to its item id.
    const productId = own(getState().savedList.savedListItems, itemId)?.sku ?? itemId;
    // Saves the product anew with a quantity of 1, rather than restoring the removed entry.
    const undo = () =>
      dispatch(addSavedListItem({ payload: { savedListId, productId, quantity: 1 } }));
    dispatch(
      deleteSavedListItem({
        payload: { savedListId, itemId },
        onSuccess: () =>
          dispatch(
            addToast({ message: 'Removed from list', actionLabel: 'Undo', actionCallback: undo }),
          ),
        onError: () => dispatch(failureToast('Error Removing from list')),
      }),
    );
  }

  return { addToSavedListAction, deleteFromSavedListAction };
}
