import { ScrollView, StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { openPreviewSheetEvent } from '@/core/reports/events';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { LoadingWheel } from '@/ui/loaders/LoadingWheel';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { CheckoutBillingBlockContainer } from '../billing/CheckoutBillingBlockContainer';
import { CheckoutCustomerInfoBlock } from '../email/CheckoutCustomerInfoBlock';
import { CheckoutEmployeePurchaseCheckbox } from '../employee/CheckoutEmployeePurchaseCheckbox';
import { CheckoutScreenErrors } from '../errors/CheckoutScreenErrors';
import { CheckoutGiftCardsBlock } from '../gift-cards/CheckoutGiftCardsBlock';
import { CheckoutGuestSignInBlock } from '../guest/CheckoutGuestSignInBlock';
import { CheckoutTooltipGap } from '../notices/CheckoutTooltipGap';
import { Prop65CalloutText } from '../notices/Prop65CalloutText';
import { SignifydView } from '../payment/SignifydView';
import { CheckoutBopisBlock } from '../pick-up/CheckoutBopisBlock';
import { OrderPreviewScreen } from '../preview/OrderPreviewScreen';
import { CheckoutProductsBlock } from '../products/CheckoutProductsBlock';
import { CheckoutShippingBlock } from '../ship-to/CheckoutShippingBlock';
import { CheckoutSummary } from '../summary/CheckoutSummary';
import { PreviewCheckoutFooter } from './PreviewCheckoutFooter';
import { useIsPendingCheckout } from './useIsPendingCheckout';

interface CheckoutViewProps {
  /** The order preview. */
  showSheet: boolean;
  openSheet: () => void;
  closeSheet: () => void;
}

/** The checkout page; while all of it is busy, only the reason. */
export function CheckoutView({ showSheet, openSheet, closeSheet }: CheckoutViewProps) {
  const pendingLabel = useIsPendingCheckout();

  function openPreview() {
    openPreviewSheetEvent();
    openSheet();
  }
  return (
    <View style={LayoutStyles.fill}>
      <GlobalHeader backIconVariant="close" title="Checkout" />
      {pendingLabel ? (
        <View style={LayoutStyles.center}>
          <LoadingWheel label={pendingLabel} />
        </View>
      ) : (
        <>
          <CheckoutScreenErrors />
          <ScrollView contentContainerStyle={styles.blocks}>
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
            <CheckoutEmployeePurchaseCheckbox />
            <CheckoutSummary isEstimate showTax />
            <Prop65CalloutText />
            <CheckoutTooltipGap />
            <SignifydView />
          </ScrollView>
          <PreviewCheckoutFooter onSuccess={openPreview} />
          {showSheet && (
            <BottomSheet
              hasCloseIcon
              onClose={closeSheet}
              renderComponent={() => <OrderPreviewScreen />}
              title="Order Preview"
            />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ blocks: { paddingBottom: Spacing.X6 } });
