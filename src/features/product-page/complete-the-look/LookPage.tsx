/*
 * Draws one product of a look as a scrolling page with pictures, names, options, price, quantity,
 * cart button and a link to the full page. `LookPage` waits until the product is in the store and
 * no longer pending, then hands it to `ProductOfLook`. Both read the store through the product id
 * of the surrounding context, so the page must be drawn where that context is provided. What
 * follows an add or a tap on the link is left to the parent's callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import type { ProductDetails } from '@/features/products/details/productDetails';
import {
  selectIsPendingProductDetails,
  selectProductDetails,
} from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import type { ProductRequest } from '@/features/products/record/operations';
import { AddToCartButton } from '@/features/variants/fulfillment/buying/AddToCartButton';
import { Offer } from '@/features/variants/fulfillment/Offer';
import { TextButton } from '@/ui/buttons/TextButton';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { CarouselImages } from '../carousel/CarouselImages';
import { ProductStatus } from '../page/ProductStatus';
import { CTLQuantityRow } from './CTLQuantityRow';
import { CTLVariantAttributes } from './CTLVariantAttributes';
import { selectLookImages } from './lookImages';

interface LookPageProps {
  /** The request that loaded the product. */
  request: ProductRequest;
  /**
   * Reaches the cart button as `handleShowBottomSheet`; the page itself does nothing after an add.
   */
  onAdded: () => void;
  onOpenPage: () => void;
}

export function LookPage({ request, ...actions }: LookPageProps) {
  const product = useProductIdSelector(selectProductDetails);
  const isPending = useProductIdSelector(selectIsPendingProductDetails);
  // A stored product still counts as not ready while it is being loaded again. Once nothing is
  // pending, a stored product is shown even if the last load failed; without one, the status
  // stays.
  if (!product || isPending) return <ProductStatus request={request} />;
  // The request's id is passed separately because the context can hold the product under another
  // key: the tests find the choices of this page under `look ${id}`.
  return <ProductOfLook {...actions} product={product} productKey={request.id} />;
}

interface ProductOfLookProps extends Omit<LookPageProps, 'request'> {
  product: ProductDetails;
  productKey: string;
}

function ProductOfLook({ product, productKey, onAdded, onOpenPage }: ProductOfLookProps) {
  const paddingBottom = usePaddingBottom();
  const images = useProductIdSelector(selectLookImages);
  // Empty as long as the choices don't lead to a valid variant, which keeps the cart button
  // disabled.
  const variantId = useProductIdSelector(selectValidSelectedVariantId);
  return (
    <KeyboardAwareScrollView contentContainerStyle={{ paddingBottom }}>
      <CarouselImages images={images} />
      <View style={styles.names}>
        <Text maxFontSizeMultiplier={1.5} style={styles.brand}>
          {product.brand}
        </Text>
        <Heading style={styles.name}>{product.name}</Heading>
      </View>
      <CTLVariantAttributes />
      <View style={styles.offer}>
        <Offer
          // The amount of a gift card can only be entered on its own page.
          product={{ ...product, isGiftCard: false }}
          quantity={<CTLQuantityRow />}
          soldOutNotice="This product is currently out of stock"
        >
          {!product.priceInfo.seePriceInStore && (
            <AddToCartButton
              // A gift card needs a recipient, who can only be entered on its own page.
              disabled={variantId === '' || product.isGiftCard}
              handleShowBottomSheet={onAdded}
              product={product}
              productKey={productKey}
            />
          )}
        </Offer>
        <View style={styles.link}>
          <TextButton
            color={Colors.BLACK}
            onPress={onOpenPage}
            title="See Full Product Details"
            underline
          />
        </View>
      </View>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  names: { padding: Spacing.GUTTER },
  brand: { ...BodyTextStyles.extraSmall, color: Colors.GRAY_700 },
  name: { fontFamily: FONT_FAMILY.ROBOTO.BOLD, fontSize: 18, color: Colors.TEXT },
  offer: { gap: Spacing.X4, padding: Spacing.GUTTER },
  link: { alignItems: 'center' },
});
