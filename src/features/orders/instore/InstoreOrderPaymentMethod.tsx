/*
 * Draws one payment of a receipt as a row with a label and an amount. The card type is normalized
 * and looked up among the known labels, and a type without a label is taken for a card brand,
 * shown as a logo with the card's last digits.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { own } from '@/core/records/own';
import { Icons } from '@/ui/icons/Icons';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { InstoreOrderDetailsModel } from '../instoreModels';

type Payment = InstoreOrderDetailsModel['paymentDetails']['paymentMethod'][number];

/**
 * The keys must be in lower case with a space for the underscore, as `kind` is: "USD_CURRENCY" is
 * looked up as "usd currency".
 */
const LABELS: Record<string, string> = {
  cash: 'Cash',
  'usd currency': 'Cash',
  creditcard: 'Credit Card',
  'credit card': 'Credit Card',
  'house account': 'HOUSE ACCOUNT',
};

/** A payment on a receipt. Well-known card brands are shown as a logo. */
export function InstoreOrderPaymentMethod({ paymentMethod }: { paymentMethod: Payment }) {
  const { cardType, last4, last, amount } = paymentMethod;
  // Without a type there is nothing to name the payment by, so its amount is left out too.
  if (!cardType) return null;
  const kind = cardType.toLowerCase().replace('_', ' ');
  // The model fills a missing name with an empty text, which `??` would accept as digits.
  const digits = last4 || last;
  const ending = digits && `ending in ${digits}`;
  const isGiftCard = kind === 'gift card' || kind === 'giftcard';
  const label = isGiftCard ? `Gift Card ${ending}` : own(LABELS, kind);
  return (
    <View style={styles.row}>
      {label === undefined && (
        <View aria-label={cardType} role="img">
          <Icons.CreditCards cardType={cardType.toLowerCase()} size={48} />
        </View>
      )}
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label ?? ending}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {FormatUtility.toCurrency(amount)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2, marginBottom: Spacing.X3 },
  label: { ...BodyTextStyles.medium, flex: 1 },
  text: BodyTextStyles.medium,
});
