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

interface CartAddToSavedListButtonProps {
  productId: string;
  /** The line. */
  itemId: string;
  sku: string;
  isGiftCard: boolean;
  isUnavailable: boolean;
  isServiceAddOn: boolean;
}

/** Moves a line of the cart into a list. */
export function CartAddToSavedListButton({
  isGiftCard,
  isUnavailable,
  isServiceAddOn,
  ...line
}: CartAddToSavedListButtonProps) {
  const hasLists = useFeatureFlag('savedTabEnabled');
  if (!hasLists || isGiftCard || isUnavailable || isServiceAddOn) return null;
  return <SaveForLater {...line} />;
}

type SaveForLaterProps = Pick<CartAddToSavedListButtonProps, 'productId' | 'itemId' | 'sku'>;

function SaveForLater({ productId, itemId, sku }: SaveForLaterProps) {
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
        title="Save For Later"
      />
      {showSheet && (
        <SavedListSheet cartItemId={itemId} onClose={closeSheet} productId={productId} sku={sku} />
      )}
    </>
  );
}
