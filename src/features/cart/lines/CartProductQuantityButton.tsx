import { StyleSheet, Text, View } from 'react-native';
import { SystemAlert } from '@/platform/alerts';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';
import type { LineDetails } from './lineDetails';

interface CartProductQuantityButtonProps {
  line: LineDetails;
  /** Whether a change is in flight. The buttons are disabled until it has ended. */
  isPending: boolean;
  onChange: (quantity: number) => void;
}

/** The quantity of a line, with buttons to change it. */
export function CartProductQuantityButton({
  line,
  isPending,
  onChange,
}: CartProductQuantityButtonProps) {
  const { spokenName, quantity, isGone, isGiftCard, isFreeGiftItem } = line;
  const { isService, hasQuantityLock, availability } = line;
  if (isGone || hasQuantityLock || isFreeGiftItem || isService) return null;

  // The server doesn't always send the available quantity.
  const most = (!isGiftCard && availability.availableQuantity) || Number.POSITIVE_INFINITY;
  const isAtLimit = quantity >= most;

  function more() {
    if (isAtLimit) {
      const message = `The maximum available quantity for this item is ${most}.`;
      SystemAlert.show('Limit Reached', message);
    } else {
      onChange(quantity + 1);
    }
  }

  // Keep the buttons mounted behind the spinner. A new button would ignore a quick second tap.
  return (
    <View>
      <View style={[styles.row, isPending && styles.hidden]}>
        <IconButton
          disabled={isPending}
          label={`reduce quantity by one, ${spokenName}`}
          // If the cart has more than are available, one tap lowers the quantity to the available
          // one.
          onPress={() => onChange(Math.min(quantity - 1, most))}
          style={styles.button}
        >
          <Icons.Minus />
        </IconButton>
        <Text maxFontSizeMultiplier={1.25} numberOfLines={1} style={styles.quantity}>
          {quantity}
        </Text>
        <IconButton
          disabled={isPending}
          label={`increase quantity by one, ${spokenName}`}
          onPress={more}
          style={styles.button}
        >
          <Icons.Plus color={isAtLimit ? Colors.GRAY_300 : undefined} />
        </IconButton>
      </View>
      {isPending && (
        <View style={styles.spinner}>
          <LoadingIndicator />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 40 },
  hidden: { opacity: 0 },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  button: { width: 32, height: 40, alignItems: 'center', justifyContent: 'center' },
  quantity: { ...BodyTextStyles.medium, minWidth: 32, color: Colors.TEXT, textAlign: 'center' },
});
