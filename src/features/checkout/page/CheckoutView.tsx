/*
 * Lays out the checkout as one scrolling column of blocks with a footer below, and draws the order
 * preview as a sheet over both. The footer checks and reloads the cart, then calls `openPreview`,
 * which logs the event and asks the parent to open the sheet. The parent owns `showSheet`, but the
 * sheet is only drawn while nothing is pending and the cart has products. Two refs let the footer
 * scroll the page to the employee agreement.
 */
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { selectCartCount } from '@/features/cart/selectors';
import { PageWithChat } from '@/features/support/PageWithChat';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { CheckoutBillingBlockContainer } from '../billing/CheckoutBillingBlockContainer';
import { CheckoutFooterTooltip } from '../chat/CheckoutFooterTooltip';
import { CheckoutCustomerInfoBlock } from '../customer/CheckoutCustomerInfoBlock';
import { CheckoutEmployeePurchaseCheckbox } from '../customer/CheckoutEmployeePurchaseCheckbox';
import { CheckoutGuestSignInBlock } from '../customer/CheckoutGuestSignInBlock';
import { CheckoutGiftCardsBlock } from '../gift-cards/CheckoutGiftCardsBlock';
import { SignifydView } from '../payment/SignifydView';
import { CheckoutBopisBlock } from '../pick-up/CheckoutBopisBlock';
import { OrderPreviewScreen } from '../preview/OrderPreviewScreen';
import { CheckoutProductsBlock } from '../products/CheckoutProductsBlock';
import { Prop65CalloutText } from '../prop65/Prop65CalloutText';
import { CheckoutShippingBlock } from '../ship-to/CheckoutShippingBlock';
import { CheckoutSummary } from '../summary/CheckoutSummary';
import { BusyPage } from './BusyPage';
import { CheckoutScreenErrors } from './CheckoutScreenErrors';
import { useEmptyCartCheck } from './emptyCart';
import { openPreviewSheetEvent } from './events';
import { PreviewCheckoutFooter } from './PreviewCheckoutFooter';
import { useIsPendingCheckout } from './useIsPendingCheckout';
import { useStartAfterSignIn } from './useStartAfterSignIn';

interface CheckoutViewProps {
  /** Whether the order preview is open. */
  showSheet: boolean;
  /** A new number opens the preview anew. */
  previewNumber: number;
  openSheet: () => void;
  /**
   * Called when the sheet itself is closed. Hiding the sheet because of a pending action or an
   * empty cart doesn't change `showSheet` here.
   */
  closeSheet: () => void;
}

/** The checkout page. */
export function CheckoutView({
  showSheet,
  previewNumber,
  openSheet,
  closeSheet,
}: CheckoutViewProps) {
  useStartAfterSignIn();
  // Serves as label and as flag: as long as it is set, the busy page shows it and the preview
  // isn't drawn.
  const pendingLabel = useIsPendingCheckout();
  // Leaves the page, but not at once in every case: it waits while an order is being placed, for
  // example. That is why the sheet below also checks `isEmpty` itself.
  useEmptyCartCheck();
  // The cart can become empty if it is ordered on another device or if another shopper signs in.
  const isEmpty = useAppSelector((state) => !selectCartCount(state));
  const page = useRef<ScrollView>(null);
  // A ref, since a new position needs no redraw. Until the first layout it is 0, the top of the
  // page.
  const agreementTop = useRef(0);

  function openPreview() {
    // Runs only after the footer's checks, so a press that ends in an error toast isn't logged as
    // a preview.
    openPreviewSheetEvent();
    openSheet();
  }
  return (
    <>
      <GlobalHeader backIconVariant="close" title="Checkout" />
      <BusyPage label={pendingLabel}>
        <CheckoutScreenErrors />
        <PageWithChat>
          <SteadyScrollView ref={page}>
            <CheckoutProductsBlock />
            <CheckoutGuestSignInBlock />
            <CheckoutBopisBlock />
            <CheckoutShippingBlock />
            <CheckoutBillingBlockContainer />
            <FeatureFlag flagId="showCheckoutGiftCardsTop">
              <CheckoutGiftCardsBlock />
            </FeatureFlag>
            <FeatureFlag flagId="showCheckoutGiftCardsBottom">
              <CheckoutGiftCardsBlock />
            </FeatureFlag>
            <CheckoutCustomerInfoBlock />
            <View
              onLayout={({ nativeEvent }) => {
                // The position is relative to the direct parent, so this view must stay directly
                // in the scrolled content. Layout reports it again when blocks above grow or
                // shrink.
                agreementTop.current = nativeEvent.layout.y;
              }}
            >
              <CheckoutEmployeePurchaseCheckbox />
            </View>
            <CheckoutSummary isEstimate showTax />
            <Prop65CalloutText />
            <SignifydView />
          </SteadyScrollView>
          <CheckoutFooterTooltip />
        </PageWithChat>
        <PreviewCheckoutFooter
          onSuccess={openPreview}
          showAgreement={() => page.current?.scrollTo({ y: agreementTop.current })}
        />
      </BusyPage>
      {showSheet && !pendingLabel && !isEmpty && (
        <BottomSheet
          hasCloseIcon
          key={previewNumber}
          onClose={closeSheet}
          renderComponent={() => <OrderPreviewScreen />}
          title="Order Preview"
        />
      )}
    </>
  );
}
