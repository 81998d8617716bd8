import { StyleSheet, Text, View } from 'react-native';
import type { PaymentMethodModel } from '@/api/payment-methods/models';
import { deletePaymentMethod } from '@/api/payment-methods/operations';
import { useAppDispatch } from '@/core/store/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { Icons } from '@/ui/icons/Icons';
import { confirm } from '@/ui/sheets/confirm';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/** Who pays, with what, and until when. */
function linesOf({ cardData, payPalData }: PaymentMethodModel): string[] {
  if (cardData) {
    const { cardType, maskedNumber, expirationMonth, expirationYear, holder } = cardData;
    const year = String(expirationYear).slice(-2);
    const name = payPalData ? 'PayPal' : (holder ?? '');
    return [name, `${cardType} ${maskedNumber}`, `Exp ${expirationMonth}.${year}`];
  }
  return payPalData ? ['PayPal', payPalData.accountEmail] : [];
}

export function AccountPaymentMethod({ method }: { method: PaymentMethodModel }) {
  const dispatch = useAppDispatch();
  const { id, cardData } = method;
  const remove = () =>
    confirm(
      'Please Confirm',
      'Are you sure you want to delete this payment method?',
      'Delete',
      () => dispatch(deletePaymentMethod(id)),
    );
  return (
    <RowWrapper>
      <View style={styles.row}>
        <IconButton label="delete payment method" onPress={remove}>
          <Icons.Trash color={Colors.BRAND_PRIMARY} />
        </IconButton>
        <View style={styles.texts}>
          {cardData?.primaryCard && (
            <Text maxFontSizeMultiplier={1.5} style={styles.primary}>
              Primary
            </Text>
          )}
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {linesOf(method).filter(Boolean).join('\n')}
          </Text>
          {cardData?.creditCardExpired && (
            <View style={styles.expired}>
              <Icons.AlertTriangle size={20} />
              <Text maxFontSizeMultiplier={1.5} style={styles.warning}>
                Payment method expired
              </Text>
            </View>
          )}
        </View>
      </View>
    </RowWrapper>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.X5,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X4,
  },
  texts: { flexShrink: 1, alignItems: 'flex-end', gap: Spacing.X1 },
  primary: HeadingTextStyles.title5,
  text: { ...BodyTextStyles.medium, textAlign: 'right' },
  expired: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    paddingHorizontal: Spacing.X3,
    paddingVertical: Spacing.X1,
    borderRadius: 100,
    backgroundColor: Colors.YELLOW,
  },
  warning: { ...BodyTextStyles.small, flexShrink: 1 },
});
