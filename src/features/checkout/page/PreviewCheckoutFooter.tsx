import { useNavigation } from '@react-navigation/native';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { getState } from '@/core/store/store';
import { getCartWithTaxes } from '@/features/cart/operations';
import {
  selectCartAmountToApply,
  selectIsGiftCardOnly,
  selectIsGiftCardOnlyPurchase,
} from '@/features/cart/payment/selectors';
import {
  selectCartCount,
  selectHasCartDetails,
  selectIsPendingAction,
  selectIsPendingCartActions,
} from '@/features/cart/selectors';
import { getOffersData } from '@/features/wallet/offers/operations';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BottomBar } from '@/ui/screens/BottomBar';
import { isWindowOpen } from '@/ui/sheets/frontWindows';
import { useCheckoutPayment } from '../payment/CheckoutPayment';
import { readOrder, TOTAL_IS_UNKNOWN } from '../payment/checkOrder';
import { changeSince, type ShownOrder, selectShownOrder } from '../preview/shownOrder';
import { useCheckout } from './CheckoutContext';
import { useLeaveEmptyCart } from './emptyCart';
import { selectNotReadyForCheckoutCauses } from './notReadyCauses';
import { OrderAgainQuestion } from './OrderAgainQuestion';
import { useMissingItemToast } from './useMissingItemToast';
import { useOrderAgain } from './useOrderAgain';

interface PreviewCheckoutFooterProps {
  /** Called when the cart is complete and the preview can open. */
  onSuccess: () => void;
  showAgreement: () => void;
}

const paysGiftCardsWithGiftCards = (state: RootState) =>
  selectIsGiftCardOnly(state) && selectIsGiftCardOnlyPurchase(state);

/** Opens the order preview if the cart is complete. */
export function PreviewCheckoutFooter({ onSuccess, showAgreement }: PreviewCheckoutFooterProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isPendingCart = useAppSelector(selectIsPendingCartActions);
  const isLoadingPreview = useAppSelector((state) =>
    selectIsPendingAction(state, getCartWithTaxes),
  );
  const { employeePurchaseAgreement, setSubmitOrderAttempts } = useCheckout();
  const { tellChange } = useCheckoutPayment();
  const leaveEmptyCart = useLeaveEmptyCart();
  const tellWhatIsMissing = useMissingItemToast(showAgreement);

  /** Whether the cart can be ordered, as far as it is loaded. If not, tells the shopper why. */
  function isReady(): boolean {
    const state = getState();
    if (!selectHasCartDetails(state)) return true;
    const causes = selectNotReadyForCheckoutCauses(state, employeePurchaseAgreement);
    const isEmpty = !selectCartCount(state);
    if (isEmpty) leaveEmptyCart();
    else if (causes.length > 0 || paysGiftCardsWithGiftCards(state)) tellWhatIsMissing(causes);
    else return true;
    return false;
  }
  async function preview() {
    dispatch(getOffersData());
    if (!isReady()) return;
    setSubmitOrderAttempts(0);
    const shown = selectShownOrder(getState());
    const loaded = await dispatch(readOrder);
    if (!navigation.isFocused()) return;
    // The cart may have changed since the page was opened.
    if (!isReady() || !getCartWithTaxes.fulfilled.match(loaded)) return;
    if (selectCartAmountToApply(getState()) === undefined) dispatch(failureToast(TOTAL_IS_UNKNOWN));
    // The shopper may have opened a sheet in the meantime.
    else if (!isWindowOpen()) showOrder(shown);
  }
  /** Opens the preview, and says so if the order isn't the one that the page has `shown`. */
  function showOrder(shown: ShownOrder) {
    onSuccess();
    const order = selectShownOrder(getState());
    // The page only has an estimate of the total.
    const change = changeSince({ ...shown, price: order.price }, order);
    if (change) tellChange(change);
  }
  const { order, isAsking, isWarning, stopWarning, orderAgain } = useOrderAgain(preview);
  return (
    <BottomBar>
      <GlobalButton
        disabled={isPendingCart || isAsking}
        isLoading={isLoadingPreview || isAsking}
        onPress={order}
        title="Preview Order"
      />
      {isWarning && <OrderAgainQuestion onClose={stopWarning} onOrderAgain={orderAgain} />}
    </BottomBar>
  );
}
