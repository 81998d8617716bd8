/*
 * Shows one saved product with its picture, name, variants and price, and lets the shopper open
 * it, remove it or add it to the cart. The card selects the product by id and hands it to
 * SavedProduct for display and to SavedListItemCardFulfillment for buying. Stock and isEvent
 * decide which of these actions are offered.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { ImageUtility } from '@/core/images/imageSize';
import { useSelectorFactory } from '@/core/store/hooks';
import { SavedListPriceTag } from '@/features/saved-lists/items/SavedListPriceTag';
import {
  createSelectSavedListItemCard,
  type SavedItemCard,
} from '@/features/saved-lists/items/savedItemCard';
import { useOpenSavedItem } from '@/features/saved-lists/items/useOpenSavedItem';
import { useSavedListActions } from '@/features/saved-lists/saving/useSavedListActions';
import { Picture } from '@/platform/Picture';
import { IconButton } from '@/ui/buttons/IconButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { SavedListItemCardFulfillment } from './SavedListItemCardFulfillment';

/**
 * Joins what the card shows into one text for screen readers. An out-of-stock product with the
 * variant 'Oak' and a price restricted to 'cart' gives "Out of stock, Oak, See price in cart". A
 * restriction replaces the amount; otherwise the modified price wins over the original, and a
 * modified price of 0 counts as absent. Empty parts are filtered out so that no stray commas
 * remain.
 */
const spokenDetails = ({ isInStock, price, variants }: SavedItemCard): string =>
  [
    !isInStock && 'Out of stock',
    ...variants,
    price?.restriction
      ? `See price in ${price.restriction}`
      : FormatUtility.toCurrency(price?.modified || price?.original),
  ]
    .filter(Boolean)
    .join(', ');

interface SavedListItemCardProps {
  /**
   * Selects the product and also names the item to remove from the list.
   */
  id: string;
  savedListId: string;
}

/** A saved item that can be opened, added to the cart or removed. */
export function SavedListItemCard({ id, savedListId }: SavedListItemCardProps) {
  const product = useSelectorFactory(createSelectSavedListItemCard, id);
  const openSavedItem = useOpenSavedItem();
  const { deleteFromSavedListAction } = useSavedListActions();
  // An id without a product renders nothing, not even the remove button. The check comes after the
  // hooks, which must run on every render.
  if (!product) return null;

  // Shared by the tap on the product and the fulfillment's navigateToProduct, so both open it the
  // same way.
  const open = () => openSavedItem(product);
  // An event can't be opened or bought here, only removed. A product that is out of stock loses
  // just the fulfillment part. The heart sits outside the Tappable, so it stays usable when that
  // is disabled.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Tappable
          accessibilityLabel={product.name || 'saved product'}
          accessibilityRole="button"
          aria-valuetext={spokenDetails(product)}
          disabled={product.isEvent}
          onPress={open}
          style={styles.product}
        >
          <SavedProduct product={product} />
        </Tappable>
        <IconButton
          label={`Remove ${product.name || 'saved product'} from list`}
          onPress={() => deleteFromSavedListAction({ savedListId, itemId: id })}
        >
          <Icons.Heart color={Colors.BRAND_PRIMARY} isFull size={24} />
        </IconButton>
      </View>
      {product.isInStock && !product.isEvent && (
        <SavedListItemCardFulfillment
          navigateToProduct={open}
          origin="empty_cart_module"
          product={product}
          savedListId={savedListId}
          variant="primary"
          viewTitle="View item"
        />
      )}
    </View>
  );
}

function SavedProduct({ product }: { product: SavedItemCard }) {
  const nameLines = useLineLimit(2);
  const variantLines = useLineLimit();
  const { width } = useWindowDimensions();
  // The picture takes 30% of the window's width, so 117 of 390, and follows a rotation because the
  // hook renders again. The same number sizes the requested image and the column, which keeps its
  // width without a picture so that the texts stay aligned.
  const size = width * 0.3;
  const { imageUrl, isInStock, name, variants, price } = product;
  return (
    <>
      <View style={{ width: size }}>
        {!isInStock && (
          <Text maxFontSizeMultiplier={1.25} style={styles.outOfStock}>
            Out of stock
          </Text>
        )}
        {!!imageUrl && (
          <Picture
            source={ImageUtility.getImage(imageUrl, size)}
            style={{ width: size, aspectRatio: 1 }}
          />
        )}
      </View>
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} numberOfLines={nameLines} style={styles.name}>
          {name}
        </Text>
        {variants.length > 0 && (
          <Text maxFontSizeMultiplier={1.5} numberOfLines={variantLines} style={styles.variants}>
            {variants.join(', ')}
          </Text>
        )}
        <SavedListPriceTag price={price} />
      </View>
    </>
  );
}

/**
 * In product and texts, flex: 1 takes the remaining width, so long names wrap or are cut instead
 * of pushing the heart off the row. Colors follow the spread text styles so that they win over any
 * color in those.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacing.X3,
    padding: Spacing.GUTTER,
    backgroundColor: Colors.WHITE,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.X3 },
  product: { flex: 1, flexDirection: 'row', gap: Spacing.X3 },
  outOfStock: {
    ...HeadingTextStyles.title5,
    color: Colors.BRAND_PRIMARY_DARK,
    textAlign: 'center',
  },
  texts: { flex: 1, gap: Spacing.X1 },
  name: { ...BodyTextStyles.medium, color: Colors.TEXT },
  variants: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
