/*
 * Shows a product's picture, name, price and availability, or else a failure message or a loading
 * indicator. The id from the route selects the product's record, its request state and its error
 * in the store. Rendering doesn't start a request; only the retry button does. All three outcomes
 * share the same frame with the header, and the part that depends on the chosen variant is mounted
 * once there is a product.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { HttpStatusCodes } from '@/api/http/status';
import { reachable } from '@/core/config/environment';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { AlgoliaPriceSummary } from '@/features/products/components/AlgoliaPriceSummary';
import {
  selectProduct,
  selectValidSelectedVariantId,
} from '@/features/products/details/chosenVariant';
import type { ProductDetails } from '@/features/products/details/productDetails';
import {
  selectHasProductDetailsError,
  selectIsPendingProductDetails,
  selectProductDetails,
} from '@/features/products/details/selectors';
import { selectSelectedVariantPriceInfoObject } from '@/features/products/details/variantSelectors';
import {
  selectIsProductOutOfStock,
  selectProductIsComingSoon,
} from '@/features/products/messages/availability';
import { getProduct } from '@/features/products/record/operations';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/** Whoever opens the page has started to load its product. */
export function ProductScreen() {
  const { id } = useRoute<RouteProp<Record<string, { id: string }>>>().params;
  const dispatch = useAppDispatch();
  const product = useParametricSelector(selectProductDetails, id);
  const isLoading = useParametricSelector(selectIsPendingProductDetails, id);
  const hasFailed = useParametricSelector(selectHasProductDetailsError, id);
  // Tells an answer that made no product from no answer yet. Without this, such an answer would
  // leave the loading indicator on the screen for good.
  const hasAnswer = useParametricSelector(selectProduct, id) !== undefined;
  // Only picks the wording of the message. Whether the message appears depends on the selectors
  // for this id.
  const lastStatus = useAppSelector((state) => state.products.error?.status);
  // Asks for the same id again, so the result arrives through the selectors above and nothing has
  // to be kept here.
  const load = () => dispatch(getProduct({ payload: { id } }));

  // Checked before loading and failure, so a product that is already there stays visible during
  // another request, and also if that request fails.
  if (product)
    return (
      <Page>
        <Product id={id} product={product} />
      </Page>
    );
  // An answer that comes without anything to sell makes no product.
  if ((hasFailed || hasAnswer) && !isLoading) {
    // Since `isLoading` must be false, a retry replaces the message with the loading indicator as
    // soon as the request counts as pending.
    return (
      <Page>
        <View style={styles.failure}>
          <Text maxFontSizeMultiplier={1.5} role="alert" style={styles.message}>
            {lastStatus === HttpStatusCodes.NOT_FOUND
              ? 'Product not found'
              : 'This product could not be loaded'}
          </Text>
          <GlobalButton onPress={load} title="Try Again" />
        </View>
      </Page>
    );
  }
  // Also covers the first moment, when there is no product, no error and no answer yet.
  return (
    <Page>
      <FullScreenActivityIndicator />
    </Page>
  );
}

/**
 * As the outermost element of each outcome, it keeps its place in the tree, so React keeps the
 * header mounted when loading turns into a product or a failure.
 */
const Page = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <GlobalHeader />
    {children}
  </View>
);

/**
 * A component of its own, so that its hooks run only when a product exists. Hooks can't be called
 * after an early return in `ProductScreen`.
 */
function Product({ id, product }: { id: string; product: ProductDetails }) {
  const validSelectedVariantId = useParametricSelector(selectValidSelectedVariantId, id);
  // Takes precedence over the product's own price, which is the fallback while this is null or
  // undefined.
  const variantPrice = useParametricSelector(selectSelectedVariantPriceInfoObject, id);
  const chosen = { productId: id, validSelectedVariantId };
  // The availability line takes the first of these that isn't null or undefined: coming soon, then
  // out of stock, then a text from the product's own flag. If both messages exist, the shopper
  // sees the one about coming soon.
  const comingSoon = useParametricSelector(selectProductIsComingSoon, chosen);
  const outOfStock = useParametricSelector(selectIsProductOutOfStock, chosen);
  // Undefined for a product without pictures. The image is then left out, and the name moves to
  // the top.
  const picture = product.carouselImages[0]?.uri;

  return (
    <ScrollView contentContainerStyle={styles.content}>
      {picture && (
        <Image
          accessibilityLabel={product.name}
          resizeMode="contain"
          source={{ uri: reachable(picture) }}
          style={styles.picture}
        />
      )}
      <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.name}>
        {product.name}
      </Text>
      <AlgoliaPriceSummary
        isEvent={product.isEvent}
        priceInfo={variantPrice ?? product.priceInfo}
      />
      <Text maxFontSizeMultiplier={1.5} style={styles.availability}>
        {comingSoon ?? outOfStock ?? (product.isOutOfStock ? 'Out of Stock' : 'In Stock')}
      </Text>
    </ScrollView>
  );
}

/**
 * React Native can't derive the size of a remote image from its file, so `aspectRatio` gives the
 * picture a height: a square as wide as the content.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  failure: { flex: 1, justifyContent: 'center', gap: Spacing.X5, padding: Spacing.GUTTER_TEXT },
  message: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  content: { gap: Spacing.X3, padding: Spacing.GUTTER, paddingBottom: Spacing.X8 },
  picture: { width: '100%', aspectRatio: 1 },
  name: { ...HeadingTextStyles.title3, color: Colors.TEXT },
  availability: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE },
});
