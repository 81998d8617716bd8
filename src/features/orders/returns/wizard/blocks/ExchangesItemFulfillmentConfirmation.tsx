/*
 * Confirms what is sent for the current piece and where it goes. The flow supplies the item and
 * the new variant, while the order in the store supplies the address. It changes neither: the
 * buttons move the flow on with advance or back with goBack. An exchange arrives here after a
 * variant was chosen, an identical replacement straight from the return options.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { selectOrderDetails } from '../../../details/selectors';
import { ExchangedProductDetailsRow } from '../ExchangedProductDetailsRow';
import { useExchangesFlow } from '../ExchangesFlowContext';
import { advance, currentItem, currentPiece, goBack } from '../flow';
import { ReturnProduct, ReturnSection, ReturnStepPage } from '../ReturnStepPage';

/** Shows the variant that is sent in exchange, and the address. */
export function ExchangesItemFulfillmentConfirmation() {
  const { flow, setFlow, orderNumber } = useExchangesFlow();
  const order = useParametricSelector(selectOrderDetails, orderNumber);
  const { product } = currentItem(flow);
  // The fallback satisfies the type of the row, because a piece has no newSku until an exchange or
  // replacement is chosen.
  const { newSku = '' } = currentPiece(flow);
  // A shipping address counts only if it has a first line. Otherwise the whole billing address is
  // used; the two are never mixed field by field.
  const address = order.shippingAddress?.address1 ? order.shippingAddress : order.billingAddress;
  // Empty parts are dropped before the lines are joined, so a missing address2 leaves no blank
  // line. State and zip depend on the city: without a city the entire last line is left out.
  const { fullName, address1, address2, city, stateCode, zip } = address;
  return (
    <ReturnStepPage
      onPressNext={() => setFlow(advance(flow))}
      onPressPrev={() => setFlow(goBack(flow))}
    >
      <ReturnSection>
        <SectionHeader title="Exchange Confirmation" />
        <ReturnProduct>
          <ExchangedProductDetailsRow newSku={newSku} product={product} />
        </ReturnProduct>
      </ReturnSection>
      <ReturnSection>
        <SectionHeader title="Shipping" />
        <View>
          <Text maxFontSizeMultiplier={1.5} style={styles.name}>
            {fullName}
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {[address1, address2, city && `${city}, ${stateCode} ${zip}`]
              .filter(Boolean)
              .join('\n')}
          </Text>
        </View>
        <View style={styles.free}>
          <Icons.Truck color={Colors.GREEN} />
          <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.green]}>
            Free Shipping
          </Text>
        </View>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          Your new item will be processed upon receipt of your returned item.
        </Text>
      </ReturnSection>
    </ReturnStepPage>
  );
}

const styles = StyleSheet.create({
  name: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  text: BodyTextStyles.medium,
  free: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  green: { color: Colors.GREEN },
});
