/*
 * Lays out one registry item: a tappable product area with image, price and purchase progress,
 * then the owner's star, then the action buttons. It holds no state and dispatches nothing itself;
 * presses go to callbacks from the parent. The star and the buttons are siblings of the tappable
 * area, not children, so they have their own presses and still work when that area is disabled.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SITE_NAME } from '@/core/config/environment';
import { SavedListPriceTag } from '@/features/saved-lists/items/SavedListPriceTag';
import { Tappable } from '@/ui/buttons/Tappable';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { RegistryItemModel } from '../../models';
import { stillNeeded } from '../quantities';
import { MostWantedStar } from './MostWantedStar';
import { priceOf } from './price';
import { RegistryItemActionButtons } from './RegistryItemActionButtons';
import { RegistryItemImage } from './RegistryItemImage';
import { RegistryItemQuantityTracker } from './RegistryItemQuantityTracker';

interface RegistryItemCardProps {
  item: RegistryItemModel;
  registryId: string;
  onPress: () => void;
  /**
   * Used by the owner's "Edit Item" button.
   */
  onPressActions: () => void;
  onPressAddToCart: () => void;
  /**
   * Used by the link that guests see while the item is still needed.
   */
  onPressMarkPurchased: () => void;
  /** Set for items that the app can't sell. */
  hidePrice: boolean;
  /** False while the owner previews what guests see. */
  isOwner: boolean;
  /**
   * Puts the "Add to Cart" button in its loading state.
   */
  isPendingAddToCart: boolean;
  /** Hides all purchases. */
  hideDetails: boolean;
}

/**
 * The props not named here end up in actions: the pending flag and the three callbacks for the
 * buttons. A prop added to this component is passed on to RegistryItemActionButtons too, unless it
 * is taken out by name.
 */
export function RegistryItemCard({
  item,
  registryId,
  onPress,
  hidePrice,
  isOwner,
  hideDetails,
  ...actions
}: RegistryItemCardProps) {
  // An event has no product to open, so its product area is disabled, and the buttons leave out
  // "Add to Cart".
  const { isEvent, purchasedQuantity, requestedQuantity, availability } = item;
  // Computed once, so that the tracker and the buttons work with the same number. The tracker is
  // shown if this or the purchased quantity is above 0: with 0 needed and 2 purchased it appears,
  // with both at 0 it doesn't.
  const remainingQuantity = stillNeeded(item);
  return (
    <View style={styles.card}>
      <Tappable
        accessibilityRole="button"
        disabled={isEvent}
        onPress={onPress}
        style={styles.product}
      >
        <RegistryItemImage hideDetails={hideDetails} isOwner={isOwner} item={item} />
        {hidePrice ? (
          <Text maxFontSizeMultiplier={1.5} style={styles.priceElsewhere}>
            {`See price on ${SITE_NAME}`}
          </Text>
        ) : (
          <SavedListPriceTag displayHorizontal price={priceOf(item)} />
        )}
        {!hideDetails && (remainingQuantity > 0 || purchasedQuantity > 0) && (
          <RegistryItemQuantityTracker
            // A new key for each item, so that the bar doesn't animate from another item's value.
            key={item.id}
            purchasedQuantity={purchasedQuantity}
            remainingQuantity={remainingQuantity}
            requestedQuantity={requestedQuantity}
          />
        )}
      </Tappable>
      {isOwner && <MostWantedStar item={item} registryId={registryId} />}
      <RegistryItemActionButtons
        {...actions}
        isEvent={isEvent}
        isInStock={availability.isInStock}
        isOwner={isOwner}
        name={item.name}
        remainingQuantity={remainingQuantity}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    gap: Spacing.X2,
    padding: Spacing.X2,
    borderRadius: 4,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 4px ${Colors.TRANSPARENT_DARK_20}`,
  },
  // Aligns the buttons of neighboring cards if their texts have different lengths.
  product: { flexGrow: 1, gap: Spacing.X1 },
  priceElsewhere: { ...BodyTextStyles.extraSmall, color: Colors.BRAND_PRIMARY },
});
