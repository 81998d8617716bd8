/*
 * Offers the actions for one saved item and runs the one that was pressed. Sharing uses the SKU,
 * deleting uses the item's id within its list.
 */
import { useAppDispatch } from '@/core/store/hooks';
import { productAddress, ShareHelper, shareProductEvent } from '@/features/products/ShareHelper';
import { confirm } from '@/ui/sheets/confirm';
import { deleteSavedListItem } from '../operations';
import { SavedListActionView } from '../options/SavedListActionView';
import type { SavedItemCard } from './savedItemCard';

interface SavedListItemListCardSheetProps {
  product: SavedItemCard;
  savedListId: string;
  requestClose: () => void;
}

/**
 * `as const` keeps the types literal, so `act[type]` only compiles while each action has a method
 * of that name.
 */
const ACTIONS = [
  { title: 'Share Item', type: 'share' },
  { title: 'Delete Item', type: 'delete' },
] as const;

/** Actions for a saved item: sharing and deleting it. */
export function SavedListItemListCardSheet({
  product: { itemId, name, sku },
  savedListId,
  requestClose,
}: SavedListItemListCardSheetProps) {
  const dispatch = useAppDispatch();
  const act = {
    share() {
      shareProductEvent(sku);
      ShareHelper.product(productAddress(sku));
    },
    delete() {
      const payload = { savedListId, itemId };
      // Nothing is deleted until the shopper confirms. The sheet closes on success only, so after
      // a failure it stays open.
      confirm('Please Confirm', `Are you sure you want to delete ${name}?`, 'Delete', () =>
        dispatch(deleteSavedListItem({ payload, onSuccess: requestClose })),
      );
    },
  };
  return <SavedListActionView actions={ACTIONS} onPress={(type) => act[type]()} />;
}
