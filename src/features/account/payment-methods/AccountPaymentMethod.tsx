/*
 * Draws one saved payment method, with a button to delete it. Deleting takes three steps: the
 * trash button calls `ask`, the sheet gets `remove` to run on confirmation, and `remove`
 * dispatches the operation. The component keeps no state of its own, and after a success it does
 * nothing further. A failure leads to a toast.
 */
import { StyleSheet, Text, View } from 'react-native';
import { deletePaymentMethod } from '@/api/payment-methods/operations';
import type { AccountPaymentMethod as Method } from '@/api/payment-methods/selectors';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { Icons } from '@/ui/icons/Icons';
import { confirm } from '@/ui/sheets/confirm';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/**
 * The type is imported as `Method`, because the component has the same name as the type.
 */
export function AccountPaymentMethod({ method }: { method: Method }) {
  const dispatch = useAppDispatch();
  const { id, name, cardNumber, expirationDate, isExpired, isPrimary } = method;

  async function remove() {
    const deletion = await dispatch(deletePaymentMethod(id));
    // The dispatched operation resolves even when it fails, so the result has to be matched. A
    // `try` around the `await` wouldn't notice the failure.
    if (deletePaymentMethod.rejected.match(deletion)) {
      dispatch(failureToast());
    }
  }
  // The message repeats the card number, so the customer can check which method is about to go.
  // `remove` is passed, not called, so nothing is deleted before the confirmation.
  const ask = () =>
    confirm(
      'Please Confirm',
      `Are you sure you want to delete this payment method?\n${cardNumber}`,
      'Delete',
      remove,
    );
  // The trash buttons share one label, so `aria-valuetext` adds the card number to tell them
  // apart. Missing details are filtered out before joining: a method with only a name and an
  // expiration date gives two lines, without a blank one between.
  return (
    <RowWrapper>
      <View style={styles.row}>
        <IconButton aria-valuetext={cardNumber} label="delete payment method" onPress={ask}>
          <Icons.Trash color={Colors.BRAND_PRIMARY} />
        </IconButton>
        <View style={styles.texts}>
          {isPrimary && (
            <Text maxFontSizeMultiplier={1.5} style={styles.primary}>
              Primary
            </Text>
          )}
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {[name, cardNumber, expirationDate].filter(Boolean).join('\n')}
          </Text>
          {isExpired && (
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

/**
 * `flex: 1` gives the texts the width beside the button, and `flexShrink` lets the warning wrap
 * within its badge at large font sizes. The radius exceeds half the height of a one-line badge,
 * which makes its ends round.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X4,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: Spacing.X1 },
  primary: HeadingTextStyles.title5,
  text: BodyTextStyles.medium,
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
