import { StyleSheet, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { Spacing } from '@/ui/theme/spacing';

interface RegistryItemActionButtonsProps {
  /** The item's name, for screen readers. */
  name: string;
  isOwner: boolean;
  isEvent: boolean;
  remainingQuantity: number;
  isInStock: boolean;
  isPendingAddToCart: boolean;
  onPressActions: () => void;
  onPressAddToCart: () => void;
  onPressMarkPurchased: () => void;
}

/** Owners can edit an item. Guests can add it to the cart, or mark it as bought elsewhere. */
export function RegistryItemActionButtons({
  name,
  isOwner,
  isEvent,
  remainingQuantity,
  isInStock,
  isPendingAddToCart,
  onPressActions,
  onPressAddToCart,
  onPressMarkPurchased,
}: RegistryItemActionButtonsProps) {
  if (isOwner)
    return (
      <GlobalButton
        aria-valuetext={name}
        onPress={onPressActions}
        title="Edit Item"
        variant="tertiary"
      />
    );
  const isNeeded = remainingQuantity > 0;
  return (
    <View style={styles.actions}>
      {!isEvent && (
        <GlobalButton
          aria-valuetext={name}
          disabled={!isNeeded || !isInStock}
          isLoading={isPendingAddToCart}
          onPress={onPressAddToCart}
          renderIcon={buttonSpinner(isPendingAddToCart)}
          title="Add to Cart"
        />
      )}
      <View style={styles.link}>
        {isNeeded && (
          <TextButton
            accessibilityLabel={`Mark Purchased, ${name}`}
            onPress={onPressMarkPurchased}
            style={styles.linkText}
            title="Mark Purchased"
            underline
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { gap: Spacing.X2 },
  // Reserves space for the link, so that the buttons of neighboring cards are aligned.
  link: { alignItems: 'center', minHeight: 24 },
  linkText: { textAlign: 'center' },
});
