import { useIsGuest } from '@/api/auth/selectors';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { CartStackScreens } from '@/core/routes';
import { savedListGuestRedirectEvent } from '@/features/saved-lists/events';
import { SavedListSheet } from '@/features/saved-lists/saving/SavedListSheet';
import { useSavedListButton } from '@/features/saved-lists/saving/useSavedListButton';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useSheet } from '@/ui/sheets/useSheet';
import { SIGN_IN_TO_SAVE } from '../saved-items/signInToSave';

interface LineToSave {
  itemId: string;
  productId: string;
  sku: string;
  isGiftCard: boolean;
  isFreeGiftItem: boolean;
  /** It is no longer sold. */
  isGone: boolean;
  isService: boolean;
}

/** Moves a line of the cart into a list. */
export function CartAddToSavedListButton({ line }: { line: LineToSave }) {
  const hasLists = useFeatureFlag('savedTabEnabled');
  const { isGiftCard, isFreeGiftItem, isGone, isService } = line;
  if (!hasLists || isGiftCard || isFreeGiftItem || isGone || isService) return null;
  return <SaveForLater {...line} />;
}

function SaveForLater({ productId, itemId, sku }: LineToSave) {
  const isGuest = useIsGuest();
  const { signIn } = useNavigateAuth();
  const { showSheet, openSheet, closeSheet } = useSheet();
  const { isPending, handleOnPressButton } = useSavedListButton({ productId, sku });

  function saveForLater() {
    if (!isGuest) return handleOnPressButton(openSheet);
    savedListGuestRedirectEvent();
    signIn(CartStackScreens.CART, SIGN_IN_TO_SAVE);
  }

  return (
    <>
      <TextButton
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
