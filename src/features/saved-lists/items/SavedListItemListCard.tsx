/*
 * Connects one saved item in the store with its card and the sheet of its actions. The card opens
 * the sheet, and the sheet's content gets `requestClose` to end it from inside.
 */
import { useSelectorFactory } from '@/core/store/hooks';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { SavedListItemListCardSheet } from './SavedListItemListCardSheet';
import { SavedListTabItemCard } from './SavedListTabItemCard';
import { createSelectSavedListItemCard } from './savedItemCard';

interface SavedListItemListCardProps {
  id: string;
  savedListId: string;
}

/** An item of a list, with a button for its actions. */
export function SavedListItemListCard({ id, savedListId }: SavedListItemListCardProps) {
  const product = useSelectorFactory(createSelectSavedListItemCard, id);
  const { showSheet, openSheet, closeSheet } = useSheet();
  // The item can leave the store while its row is still drawn, for example after its deletion. The
  // card then disappears together with an open sheet.
  if (!product) return null;
  return (
    <>
      <SavedListTabItemCard
        onPressActions={openSheet}
        product={product}
        savedListId={savedListId}
      />
      {showSheet && (
        <BottomSheet
          onClose={closeSheet}
          renderComponent={(requestClose) => (
            <SavedListItemListCardSheet
              product={product}
              requestClose={requestClose}
              savedListId={savedListId}
            />
          )}
          title={product.name || ' '}
          titleAlign="left"
        />
      )}
    </>
  );
}
