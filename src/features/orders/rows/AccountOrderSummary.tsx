/*
 * Renders the details card of an order as titled sections of text lines. The two helper functions
 * turn an address or a payment into a list of lines, and Section drops the empty ones and hides
 * itself when none are left. The billing and payment sections depend on nothing but their own
 * data, while the shipping part has a registry form and a normal form that exclude each other.
 */
import { StyleSheet, Text, View } from 'react-native';
import { capitalizeWords } from '@/core/text/capitalize';
import { StringUtility } from '@/core/text/StringUtility';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import type { DisplayAddress, PaymentDisplay } from '../display';

interface AccountOrderSummaryProps {
  hasShipment: boolean;
  shippingAddress: DisplayAddress | null;
  billingAddress: DisplayAddress;
  paymentMethods: PaymentDisplay[];
  /** The registry that the order is shipped to. */
  registryShippedTo?: string;
}

/** If an order has no address, all fields are empty. */
const placeOf = ({ city, stateCode, zip, countryCode }: DisplayAddress) =>
  city && `${city}, ${stateCode} ${zip} ${countryCode}`;

/**
 * The order here is the order on screen. Missing parts stay in the list as empty entries, because
 * Section removes them later.
 */
const linesOf = (address: DisplayAddress) => [
  address.fullName,
  address.address1,
  address.address2,
  placeOf(address),
  StringUtility.formatPhoneNumber(address.phone),
];

/**
 * The expiry line needs both month and year, so 4 and 2027 give "Exp. 4.2027", and a payment with
 * only one of them shows no expiry.
 */
const paymentLines = (payment: PaymentDisplay) => [
  capitalizeWords(payment.type),
  payment.holder,
  payment.maskedNumber,
  payment.expirationMonth && payment.expirationYear
    ? `Exp. ${payment.expirationMonth}.${payment.expirationYear}`
    : '',
  payment.amount && `Amount: ${payment.amount}`,
];

/** The addresses and payments of an order. */
export function AccountOrderSummary({
  hasShipment,
  shippingAddress,
  billingAddress,
  paymentMethods,
  registryShippedTo,
}: AccountOrderSummaryProps) {
  // With a registry, only the recipient's name is shown and the street address stays hidden, even
  // if the order has one.
  return (
    <View style={styles.details}>
      <Heading style={[styles.text, styles.title]}>DETAILS</Heading>
      {hasShipment && registryShippedTo ? (
        <Section
          lines={['Shipping directly to', shippingAddress?.fullName]}
          title="Recipient Shipping"
        />
      ) : null}
      {hasShipment && !registryShippedTo && shippingAddress?.address1 ? (
        <Section lines={linesOf(shippingAddress)} title="Shipping Address" />
      ) : null}
      <Section lines={linesOf(billingAddress)} title="Billing Address" />
      <Section lines={paymentMethods.flatMap(paymentLines)} title="Payment Method" />
    </View>
  );
}

function Section({ title, lines }: { title: string; lines: (string | undefined)[] }) {
  // Filtering before the count matters: an address whose fields are all empty still yields a list
  // of five entries, and would otherwise leave a title with blank lines.
  const known = lines.filter(Boolean);
  if (known.length === 0) return null;
  return (
    <View>
      <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.title]}>
        {title}
      </Text>
      {known.map((line, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two payments may look the same
        <Text key={position} maxFontSizeMultiplier={1.5} style={styles.text}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  details: {
    gap: Spacing.X4,
    marginBottom: Spacing.X2,
    padding: Spacing.GUTTER,
    backgroundColor: Colors.WHITE,
  },
  text: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
  title: { fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
});
