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
  /** One change at a time: the next one begins with what came of it. */
  isPending: boolean;
  onChange: (quantity: number) => void;
}

/** How many there are of a line's product, and one more or less. */
export function CartProductQuantityButton({
  line,
  isPending,
  onChange,
}: CartProductQuantityButtonProps) {
  const { spokenName, quantity, isGone, isGiftCard, isFreeGiftItem } = line;
  const { isService, hasQuantityLock, availability } = line;
  if (isGone || hasQuantityLock || isFreeGiftItem || isService) return null;

  // The service doesn't always say how many there are.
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

  // The buttons stay behind the spinner. A new one would not take a quick tap after the first.
  return (
    <View>
      <View style={[styles.row, isPending && styles.hidden]}>
        <IconButton
          disabled={isPending}
          label={`reduce quantity by one, ${spokenName}`}
          // What is no longer there can't be ordered one by one either.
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
