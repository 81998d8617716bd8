/*
 * Offers to save a cart line for later, and renders nothing for lines that can't be saved or while
 * the feature is off. A press opens the sheet of saved lists for a signed-in shopper and leads a
 * guest to sign in. The pending state comes from the store by sku, so the button is disabled and
 * shows a spinner while that sku is being added, even if the sheet has closed.
 */
import { useIsSignedOut } from '@/api/auth/selectors';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { CartStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { savedListGuestRedirectEvent } from '@/features/saved-lists/events';
import { SavedListSheet } from '@/features/saved-lists/saving/SavedListSheet';
import { selectIsPendingAddSavedListItem } from '@/features/saved-lists/selectors';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useSheet } from '@/ui/sheets/useSheet';
import { SIGN_IN_TO_SAVE } from '../saved-items/signInToSave';
import type { LineDetails } from './lineDetails';

type LineToSave = Pick<
  LineDetails,
  | 'spokenName'
  | 'itemId'
  | 'productId'
  | 'sku'
  | 'isGiftCard'
  | 'isFreeGiftItem'
  | 'isGone'
  | 'isService'
>;

/** Moves a line from the cart to a saved list. */
export function CartAddToSavedListButton({ line }: { line: LineToSave }) {
  const { spokenName, itemId, productId, sku, isGiftCard, isFreeGiftItem, isGone, isService } =
    line;
  const hasLists = useFeatureFlag('savedTabEnabled');
  const isSignedOut = useIsSignedOut();
  const { signIn } = useNavigateAuth();
  const { showSheet, openSheet, closeSheet } = useSheet();
  const isPending = useParametricSelector(selectIsPendingAddSavedListItem, sku);
  // The sku is required because both the pending state and the sheet identify the product by it.
  const canMove = sku && !(isGiftCard || isFreeGiftItem || isGone || isService);
  // This return must stay below the hooks, as React needs them to run in the same order on every
  // render.
  if (!hasLists || !canMove) return null;

  function saveForLater() {
    // A guest never gets the sheet here; the cart screen is passed along to the sign-in instead.
    if (isSignedOut) {
      savedListGuestRedirectEvent();
      signIn(CartStackScreens.CART, SIGN_IN_TO_SAVE);
    } else {
      openSheet();
    }
  }

  return (
    <>
      <TextButton
        accessibilityLabel={`Save For Later, ${spokenName}`}
        disabled={isPending}
        onPress={saveForLater}
        renderIcon={(color) =>
          isPending ? (
            <LoadingIndicator color={color} size={20} />
          ) : (
            <Icons.Heart color={color} size={20} />
          )
        }
        size="small"
        title="Save For Later"
      />
      {showSheet && (
        <SavedListSheet cartItemId={itemId} onClose={closeSheet} productId={productId} sku={sku} />
      )}
    </>
  );
}
