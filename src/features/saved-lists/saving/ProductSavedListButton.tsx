/*
 * Shows whether a product is saved and lets the shopper save it. `useSavedListButton` supplies the
 * state and the press handler, which is given `openSheet` to call. The sheet is mounted only while
 * it is open, so each opening starts afresh.
 */
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import { SavedListSheet } from './SavedListSheet';
import { useSavedListButton } from './useSavedListButton';

interface ProductSavedListButtonProps {
  productId: string;
  /**
   * Used only while the product isn't saved. Leaving it out, or passing `undefined`, gives the
   * default title.
   */
  customTitle?: string;
  fontSize?: number;
}

/** Saves the product on its page to a list. */
export function ProductSavedListButton({
  productId,
  customTitle = 'Save to your list',
  fontSize,
}: ProductSavedListButtonProps) {
  const { showSheet, openSheet, closeSheet } = useSheet();
  const { isPending, isSaved, handleOnPressButton } = useSavedListButton({ productId });
  // Colours the border and the text of a saved product. Otherwise `undefined` is passed, so that
  // nothing is overridden.
  const savedColor = isSaved ? Colors.BRAND_PRIMARY : undefined;
  return (
    <>
      <GlobalButton
        borderColor={savedColor}
        fontSize={fontSize}
        isLoading={isPending}
        // With this height, two lines fit into a button as high as the one beside it.
        lineHeight={23}
        onPress={() => handleOnPressButton(openSheet)}
        renderIcon={(color) =>
          isPending ? (
            <LoadingIndicator color={color} size={20} />
          ) : (
            <Icons.Heart color={color} isFull={isSaved} size={20} />
          )
        }
        textColorOverride={savedColor}
        title={isSaved ? 'Saved to your list' : customTitle}
        variant="tertiary"
      />
      {showSheet && <SavedListSheet onClose={closeSheet} productId={productId} />}
    </>
  );
}
