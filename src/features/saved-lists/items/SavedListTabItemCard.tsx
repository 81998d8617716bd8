/*
 * Draws one saved product as a row, with the picture on one side and the name, variants, options
 * button, price and cart button on the other. The row component makes a single `open` function and
 * hands it to the row, the name and the cart button, so that these lead to the same page. The
 * parts take their flags from the same card, so an event or an item out of stock looks consistent
 * across the row. An event can't be opened from here: its row has no tap handler, its name is
 * disabled and it gets no cart button.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ImageUtility } from '@/core/images/imageSize';
import { useParametricSelector } from '@/core/store/hooks';
import { SavedListItemCardFulfillment } from '@/features/cart/saved-items/SavedListItemCardFulfillment';
import { selectHidesSavedPrice } from '@/features/products/details/restriction';
import { Picture } from '@/platform/Picture';
import { Pressable } from '@/platform/Pressable';
import { DotsButton } from '@/ui/buttons/DotsButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { SavedListPriceTag } from './SavedListPriceTag';
import type { SavedItemCard } from './savedItemCard';
import { useOpenSavedItem } from './useOpenSavedItem';

interface SavedListTabItemCardProps {
  product: SavedItemCard;
  savedListId: string;
  /**
   * Gets no arguments, so the parent has to bind the item that the row stands for.
   */
  onPressActions: () => void;
}

/**
 * A row on a list's page. A tap anywhere opens the product. Screen readers use the name for that.
 */
export function SavedListTabItemCard({
  product,
  savedListId,
  onPressActions,
}: SavedListTabItemCardProps) {
  const openSavedItem = useOpenSavedItem();
  const { isEvent, isInStock, name, variants } = product;
  // The hook reads the item when this is called, not when the row is drawn, so one opener can
  // serve whichever product is passed.
  const open = () => openSavedItem(product);

  // Built before the wrapper is chosen, because events and other products share these contents and
  // differ only in what surrounds them.
  const details = (
    <>
      <ProductPicture product={product} />
      <View style={[styles.details, !isInStock && styles.dimmed]}>
        <View style={styles.top}>
          <Tappable
            accessibilityLabel={name}
            accessibilityRole="button"
            aria-valuetext={variants.join(', ')}
            disabled={isEvent}
            onPress={open}
            style={styles.texts}
          >
            <Text maxFontSizeMultiplier={1.5} numberOfLines={3} style={styles.name}>
              {name}
            </Text>
            {variants.map((variant) => (
              <Text key={variant} maxFontSizeMultiplier={1.5} style={styles.variant}>
                {variant}
              </Text>
            ))}
          </Tappable>
          <DotsButton
            aria-valuetext={name}
            label="SavedList Item options"
            onPress={onPressActions}
          />
        </View>
        <PriceAndButton onOpen={open} product={product} savedListId={savedListId} />
      </View>
    </>
  );
  // The name inside is disabled for events as well. Both are needed, since either one alone would
  // still leave part of the row tappable.
  if (isEvent) return <View style={styles.row}>{details}</View>;
  // The name in this row is already a button with the same action. Without `accessible={false}`
  // and `tabIndex={-1}`, the row would be a second stop for screen readers and the keyboard.
  return (
    <Tappable accessible={false} onPress={open} style={styles.row} tabIndex={-1}>
      {details}
    </Tappable>
  );
}

interface PriceAndButtonProps {
  product: SavedItemCard;
  savedListId: string;
  onOpen: () => void;
}

/**
 * The two sides share the width equally. The left `View` is drawn even when the price is hidden,
 * so the button keeps its place on the right instead of spreading over the full width.
 */
function PriceAndButton({ product, savedListId, onOpen }: PriceAndButtonProps) {
  const { isEvent, isInStock, isRestricted, price } = product;
  // The answer depends on the store as well as on `isRestricted`, so the flag alone must not be
  // used to decide whether a price may be shown.
  const isPriceHidden = useParametricSelector(selectHidesSavedPrice, isRestricted);
  return (
    <View style={styles.bottom}>
      <View style={styles.half}>{!isPriceHidden && <SavedListPriceTag price={price} />}</View>
      {isInStock && !isEvent && (
        // Prevents a tap on the disabled button from opening the product.
        <Pressable accessible={false} style={styles.half} tabIndex={-1}>
          <SavedListItemCardFulfillment
            navigateToProduct={onOpen}
            origin="saved_list_screen"
            product={product}
            savedListId={savedListId}
            viewTitle="View Item"
          />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The two labels are tested separately, so an item that is out of stock and coming soon shows
 * both. They stand outside the dimmed `View` and keep their full colour while the picture fades.
 */
function ProductPicture({ product }: { product: SavedItemCard }) {
  // A quarter of the window, so 100 in a window that is 400 wide. It follows a rotation, and it
  // sets both the requested image size and the drawn size.
  const size = useWindowDimensions().width / 4;
  const { imageUrl, isComingSoon, isInStock } = product;
  return (
    <View style={{ width: size }}>
      {!isInStock && (
        <Text maxFontSizeMultiplier={1.25} style={styles.outOfStock}>
          Out of stock
        </Text>
      )}
      {isComingSoon && (
        <Text maxFontSizeMultiplier={1.25} style={styles.comingSoon}>
          Coming Soon
        </Text>
      )}
      <View style={!isInStock && styles.dimmed}>
        <Picture
          source={ImageUtility.getImage(imageUrl, size)}
          style={{ width: size, aspectRatio: 1 }}
        />
      </View>
    </View>
  );
}

/** Without letter spacing, the label fits on one line above the picture on a narrow phone. */
const stock = { ...HeadingTextStyles.title5, letterSpacing: 0, textAlign: 'center' } as const;

/**
 * `dimmed` belongs on the picture and the details separately. On `row` it would also fade the
 * stock label and the white background.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacing.X3,
    padding: Spacing.GUTTER,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
  details: { flex: 1, gap: Spacing.X2, justifyContent: 'space-between' },
  dimmed: { opacity: 0.6 },
  outOfStock: { ...stock, color: Colors.BRAND_PRIMARY_DARK },
  comingSoon: { ...stock, color: Colors.GREEN },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.X2 },
  texts: { flex: 1, gap: Spacing.X1 },
  name: { ...BodyTextStyles.medium, color: Colors.TEXT },
  variant: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
  bottom: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.X2 },
  half: { flex: 1 },
});
