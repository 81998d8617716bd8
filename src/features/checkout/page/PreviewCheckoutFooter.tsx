import { useNavigation } from '@react-navigation/native';
import { UIMessages } from '@/core/constants/messages';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { getState } from '@/core/store/store';
import { addToast } from '@/core/toasts/slice';
import { getCartWithTaxes } from '@/features/cart/operations';
import {
  selectIsGiftCardOnly,
  selectIsGiftCardOnlyPurchase,
} from '@/features/cart/payment/selectors';
import {
  selectCartApiErrorMessage,
  selectCartCount,
  selectIsPendingCartActions,
} from '@/features/cart/selectors';
import { getOffersData } from '@/features/wallet/offers/operations';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BottomBar } from '@/ui/screens/BottomBar';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useCheckout } from './CheckoutContext';
import { selectNotReadyForCheckoutCauses } from './notReadyCauses';
import { useMissingItemToast } from './useMissingItemToast';

interface PreviewCheckoutFooterProps {
  /** The cart is ready to be looked at once more. */
  onSuccess: () => void;
  showAgreement: () => void;
}

const isEmpty = (state: RootState) => !selectCartCount(state);

/** Leads to the order preview, once the cart lacks nothing. */
export function PreviewCheckoutFooter({ onSuccess, showAgreement }: PreviewCheckoutFooterProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const isPendingCart = useAppSelector(selectIsPendingCartActions);
  // A gift card can't be bought with gift cards.
  const paysGiftCardsWithGiftCards = useAppSelector(
    (state) => selectIsGiftCardOnly(state) && selectIsGiftCardOnlyPurchase(state),
  );
  const {
    employeePurchaseAgreement,
    isPendingPlaceOrder,
    notReadyForCheckoutCauses,
    readyForCheckout,
    setSubmitOrderAttempts,
  } = useCheckout();
  const tellWhatIsMissing = useMissingItemToast(showAgreement);

  /** Much may have happened to the cart since the page was opened. */
  const goOn = whileOpen((hasLoaded: boolean) => {
    const state = getState();
    const causes = selectNotReadyForCheckoutCauses(state, employeePurchaseAgreement);
    if (!hasLoaded) {
      // The page tells what the service says itself.
      if (selectCartApiErrorMessage(state)) return;
      dispatch(addToast({ message: UIMessages.GENERIC_ERROR, icon: 'alert' }));
    } else if (isEmpty(state)) navigation.goBack();
    else if (causes.length > 0) tellWhatIsMissing(causes);
    else onSuccess();
  });

  async function preview() {
    dispatch(getOffersData());
    if (isEmpty(getState())) return navigation.goBack();
    if (!readyForCheckout || paysGiftCardsWithGiftCards) {
      return tellWhatIsMissing(notReadyForCheckoutCauses);
    }
    setSubmitOrderAttempts(0);
    goOn(getCartWithTaxes.fulfilled.match(await dispatch(getCartWithTaxes({}))));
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
