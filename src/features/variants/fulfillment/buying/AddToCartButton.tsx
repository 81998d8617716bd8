/*
 * Draws the button that puts the product in the cart, or a link to the site when remote config
 * turns off adding in the app. Whether the button is enabled depends on the variant's stock, on
 * the selected delivery method and on a possible drop message for reserved products. The adding
 * itself happens in `useAddToCart`, which gets `handleShowBottomSheet` and `productKey` passed
 * through. The drop message appears below either button, but only inside `AccountLoaded`.
 */
import { StyleSheet, Text } from 'react-native';
import { SITE_NAME } from '@/core/config/environment';
import { openLink } from '@/core/links/LinkOpener';
import { selectAddProductToCartDisabled } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { AccountLoaded } from '@/features/account/AccountLoaded';
import { selectIsPendingAddToCart } from '@/features/cart/selectors';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { selectSelectedFulfillmentMethod } from '@/features/products/details/selectors';
import { selectVariantIsOutOfStock } from '@/features/products/details/variantSelectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { productAddress } from '@/features/products/ShareHelper';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectPickUp } from '../methods/pickUp';
import { selectProductDropMessage } from './productDrop';
import { useAddToCart } from './useAddToCart';

interface AddToCartButtonProps {
  product: ProductDetails;
  handleShowBottomSheet: () => void;
  /**
   * Lets the caller block the button for reasons of its own. It can't enable a button that the
   * checks below disable, and it has no effect on the link to the site.
   */
  disabled?: boolean;
  /** The product's id, sent to the cart if the product isn't added from its own page. */
  productKey?: string;
}

export function AddToCartButton({
  product,
  handleShowBottomSheet,
  disabled = false,
  productKey,
}: AddToCartButtonProps) {
  const isSoldOnSiteOnly = useAppSelector(selectAddProductToCartDisabled);
  const isPending = useAppSelector(selectIsPendingAddToCart);
  const isOutOfStock = useChosenVariantSelector(selectVariantIsOutOfStock);
  const method = useProductIdSelector(selectSelectedFulfillmentMethod);
  const pickUp = useChosenVariantSelector(selectPickUp);
  // An empty string means no restriction. Any text disables the cart button at once, even while
  // `AccountLoaded` still holds the text back.
  const dropMessage = useProductIdSelector(selectProductDropMessage);
  const { isAdding, onPressAddToCart } = useAddToCart(product, handleShowBottomSheet, productKey);
  // `isAdding` comes from this button's own hook, whereas `isPending` is read from the cart
  // without a product id. The spinner therefore shows if either is set.
  const isLoading = isAdding || isPending;
  const isPickUp = method === AddToCartTypes.BOPIS;
  // Only the selected method counts. With pick-up selected and `pickUp` other than 'here', the
  // button is disabled even if the product can be shipped. Any method other than `BOPIS`,
  // including none yet, is judged by `canBeShipped`.
  const isAvailable = !isOutOfStock && (isPickUp ? pickUp === 'here' : product.canBeShipped);

  return (
    <>
      {isSoldOnSiteOnly ? (
        <GlobalButton
          onPress={() =>
            openLink(`${productAddress(product.id)}?utm_medium=app&utm_source=quorvelapp`)
          }
          renderIcon={(color) => <Icons.ExternalLink color={color} size={20} />}
          title={`Add to cart on ${SITE_NAME}`}
          variant="secondary"
        />
      ) : (
        <GlobalButton
          disabled={disabled || !isAvailable || dropMessage !== ''}
          isLoading={isLoading}
          onPress={onPressAddToCart}
          renderIcon={buttonSpinner(isLoading)}
          title={isOutOfStock ? 'Out of Stock' : 'Add to Cart'}
        />
      )}
      {dropMessage !== '' && (
        // Only the account shows whether the customer has the card.
        <AccountLoaded>
          <Text maxFontSizeMultiplier={1.5} style={styles.drop}>
            {dropMessage}
          </Text>
        </AccountLoaded>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  drop: {
    ...BodyTextStyles.small,
    padding: Spacing.X3,
    borderRadius: 8,
    backgroundColor: Colors.YELLOW,
    color: Colors.TEXT,
    textAlign: 'center',
  },
});
