import { ScrollView, StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/core/remote-config/flags';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { Spacing } from '@/ui/theme/spacing';
import { CheckoutBillingBlockContainer } from '../billing/CheckoutBillingBlockContainer';
import { CheckoutCustomerInfoBlock } from '../email/CheckoutCustomerInfoBlock';
import { CheckoutEmployeePurchaseCheckbox } from '../employee/CheckoutEmployeePurchaseCheckbox';
import { CheckoutGiftCardsBlock } from '../gift-cards/CheckoutGiftCardsBlock';
import { CheckoutGuestSignInBlock } from '../guest/CheckoutGuestSignInBlock';
import { CheckoutTooltipGap } from '../notices/CheckoutTooltipGap';
import { Prop65CalloutText } from '../notices/Prop65CalloutText';
import { SignifydView } from '../payment/SignifydView';
import { CheckoutBopisBlock } from '../pick-up/CheckoutBopisBlock';
import { CheckoutProductsBlock } from '../products/CheckoutProductsBlock';
import { CheckoutShippingBlock } from '../ship-to/CheckoutShippingBlock';
import { CheckoutSummary } from '../summary/CheckoutSummary';

interface CheckoutViewProps {
  /** The order preview. */
  showSheet: boolean;
  openSheet: () => void;
  closeSheet: () => void;
}

export const CheckoutView = (_: CheckoutViewProps) => (
  <View style={styles.screen}>
    <GlobalHeader title="Checkout" />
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
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  blocks: { paddingBottom: Spacing.X6 },
});
