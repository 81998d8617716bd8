/*
 * Draws a heart button whose state comes from `useSavedListButton`, and mounts the saved-list
 * sheet beside it while `showSheet` is true. A tap passes `openSheet` to the hook's handler, so
 * the handler and not this button decides when to call it.
 */
import { SavedListSheet } from '@/features/saved-lists/saving/SavedListSheet';
import { useSavedListButton } from '@/features/saved-lists/saving/useSavedListButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';

/** Shows whether the product is in a saved list, and adds it to one. */
export function SavedListPdpButton({ productId }: { productId: string }) {
  const { showSheet, openSheet, closeSheet } = useSheet();
  // While `isPending` is true a loading indicator replaces the heart, but the button stays in
  // place and `aria-selected` still follows `isSaved`.
  const { isPending, isSaved, handleOnPressButton } = useSavedListButton({ productId });
  return (
    <>
      <IconButton
        aria-selected={isSaved}
        label="SavedList"
        onPress={() => handleOnPressButton(openSheet)}
      >
        {isPending ? (
          <LoadingIndicator />
        ) : (
          <Icons.Heart color={Colors.BRAND_PRIMARY} isFull={isSaved} size={24} />
        )}
      </IconButton>
      {showSheet && <SavedListSheet onClose={closeSheet} productId={productId} />}
    </>
  );
}
