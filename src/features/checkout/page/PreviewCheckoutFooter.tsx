import { UIMessages } from '@/core/constants/messages';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { addToast } from '@/core/toasts/slice';
import { getCartWithTaxes } from '@/features/cart/operations';
import {
  selectIsGiftCardOnly,
  selectIsGiftCardOnlyPurchase,
} from '@/features/cart/payment/selectors';
import { selectCartApiErrorMessage, selectIsPendingCartActions } from '@/features/cart/selectors';
import { getOffersData } from '@/features/wallet/offers/operations';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BottomBar } from '@/ui/screens/BottomBar';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useCheckout } from './CheckoutContext';
import { useMissingItemToast } from './useMissingItemToast';

interface PreviewCheckoutFooterProps {
  /** The cart is ready to be looked at once more. */
  onSuccess: () => void;
  showAgreement: () => void;
}

/** Leads to the order preview, once the cart lacks nothing. */
export function PreviewCheckoutFooter({ onSuccess, showAgreement }: PreviewCheckoutFooterProps) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const isPendingCart = useAppSelector(selectIsPendingCartActions);
  // A gift card can't be bought with gift cards.
  const paysGiftCardsWithGiftCards = useAppSelector(
    (state) => selectIsGiftCardOnly(state) && selectIsGiftCardOnlyPurchase(state),
  );
  const { isPendingPlaceOrder, readyForCheckout, setSubmitOrderAttempts } = useCheckout();
  const tellWhatIsMissing = useMissingItemToast(showAgreement);

  /** The page tells what the service says itself. */
  function tellFailure() {
    if (selectCartApiErrorMessage(getState())) return;
    dispatch(addToast({ message: UIMessages.GENERIC_ERROR, icon: 'alert' }));
  }
  function preview() {
    dispatch(getOffersData());
    if (!readyForCheckout || paysGiftCardsWithGiftCards) return tellWhatIsMissing();
    setSubmitOrderAttempts(0);
    dispatch(
      getCartWithTaxes({ onSuccess: whileOpen(onSuccess), onError: whileOpen(tellFailure) }),
    );
  }
  return (
    <BottomBar>
      <GlobalButton
        disabled={isPendingPlaceOrder || isPendingCart}
        isLoading={isPendingPlaceOrder}
        onPress={preview}
        title="Preview Order"
      />
    </BottomBar>
  );
}
