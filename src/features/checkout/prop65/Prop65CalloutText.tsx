/*
 * Shows the California warning in two situations: during checkout, where the cart's destination
 * decides, and for a placed order, where the passed address decides. During checkout an effect
 * also tells the checkout context that the warning was displayed. The callout stacks a title, an
 * expandable box headed by Prop65CalloutToggle, a line about cancelling that needs a passed
 * address, and a sentence with a link.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openLink } from '@/core/links/LinkOpener';
import { selectCustomerServicePhoneNumber } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsShippingMethodCalifornia } from '@/features/cart/addresses/selectors';
import { Prop65Messages } from '@/features/products/prop65Messages';
import { Tappable } from '@/ui/buttons/Tappable';
import { TextButton } from '@/ui/buttons/TextButton';
import { ExpandableBox } from '@/ui/controls/ExpandableBox';
import { Heading } from '@/ui/text/Heading';
import { HyperText } from '@/ui/text/HyperText';
import { useCallPhone } from '@/ui/text/useCallPhone';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { useCheckout } from '../page/CheckoutContext';
import { Prop65CalloutToggle } from './Prop65CalloutToggle';

const { PROP65_TITLE, PROP65_CONTENT, PROP65_INFO_TEXT, PROP65_LINK } = Prop65Messages;

interface Prop65CalloutTextProps {
  /** The address of an order that was already placed. */
  shippingAddress?: { stateCode: string };
}

/** The warning that California requires for products shipped there. */
export function Prop65CalloutText({ shippingAddress }: Prop65CalloutTextProps) {
  // The inset is added to the bottom padding, so the last line stays above the system's home
  // indicator.
  const { bottom } = useSafeAreaInsets();
  const isCartForCalifornia = useAppSelector(selectIsShippingMethodCalifornia);
  const { setShowedProp65Warning } = useCheckout();

  // Runs after drawing, because setting the context's state during render would update another
  // component in the middle of this one's. Nothing here sets the flag back to false, so it stays
  // true if the destination changes from California to Colorado. A placed order's address doesn't
  // set it.
  useEffect(() => {
    if (isCartForCalifornia) setShowedProp65Warning(true);
  }, [isCartForCalifornia, setShowedProp65Warning]);

  // Either source is enough. Without shippingAddress the comparison is undefined !== 'CA', so the
  // cart alone decides. The comparison is exact, so a passed code has to be in capitals. The
  // return stays below the hooks, which must run in the same order on each render.
  if (!isCartForCalifornia && shippingAddress?.stateCode !== 'CA') return null;
  return (
    <View style={[styles.callout, { paddingBottom: bottom + Spacing.X4 }]}>
      <Heading maxFontSizeMultiplier={2} style={styles.title}>
        {PROP65_TITLE}
      </Heading>
      <ExpandableBox
        renderBodyComponent={() => <HyperText style={styles.text} text={PROP65_CONTENT} />}
        renderToggleComponent={(onRequestClose, onRequestOpen, isOpen) => (
          <Prop65CalloutToggle
            isOpen={isOpen}
            onRequestClose={onRequestClose}
            onRequestOpen={onRequestOpen}
          />
        )}
      />
      {shippingAddress && <CancelOrder />}
      <MoreInformation />
    </View>
  );
}

/**
 * The whole sentence is the press target, not just the number. The number shown and the number
 * called come from the same value.
 */
function CancelOrder() {
  const phoneNumber = useAppSelector(selectCustomerServicePhoneNumber);
  const call = useCallPhone(phoneNumber);
  return (
    <Tappable accessibilityRole="button" onPress={call}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        If you would like to cancel your order please call{' '}
        <Text style={styles.phoneNumber}>{phoneNumber}</Text>
      </Text>
    </Tappable>
  );
}

function MoreInformation() {
  // Cuts the sentence at its placeholder: 'See {{LINK}} now' gives 'See ' and ' now'. If the
  // placeholder comes last, after is '', and the !! below turns that into false, so that no bare
  // string becomes a child of the View.
  const [before, after] = PROP65_INFO_TEXT.split('{{LINK}}');
  return (
    <View style={styles.information}>
      <Text maxFontSizeMultiplier={2} style={styles.text}>
        {before}
      </Text>
      <TextButton onPress={() => openLink(PROP65_LINK)} title={PROP65_LINK} underline />
      {!!after && (
        <Text maxFontSizeMultiplier={2} style={styles.text}>
          {after}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  callout: { gap: Spacing.X3, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  title: { ...BodyTextStyles.large, color: Colors.TEXT, textDecorationLine: 'underline' },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT },
  phoneNumber: { fontFamily: FONT_FAMILY.ROBOTO.BOLD, textDecorationLine: 'underline' },
  information: { flexDirection: 'row', flexWrap: 'wrap' },
});
