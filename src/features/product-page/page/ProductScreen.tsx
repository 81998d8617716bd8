import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { HttpStatusCodes } from '@/api/http/status';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { ProductIdContextProvider } from '@/features/products/components/ProductIdContext';
import { selectProduct } from '@/features/products/details/chosenVariant';
import {
  selectHasProductDetailsError,
  selectIsPendingProductDetails,
  selectProductDetails,
} from '@/features/products/details/selectors';
import { getProduct } from '@/features/products/record/operations';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { GiftCardValueContextProvider } from './GiftCardValueContext';
import { ProductCountContextProvider } from './ProductCountContext';
import { ProductDetails } from './ProductDetails';

interface ProductParams {
  id?: string;
  /** Where the page was opened from, such as "cart". */
  navFrom?: string;
}

/** Whoever opens the page has started to load its product. */
export function ProductScreen() {
  const { params = {} } = useRoute<RouteProp<Record<string, ProductParams | undefined>>>();
  const { id = '', navFrom = 'explore' } = params;
  const dispatch = useAppDispatch();
  const product = useParametricSelector(selectProductDetails, id);
  const isLoading = useParametricSelector(selectIsPendingProductDetails, id);
  const hasFailed = useParametricSelector(selectHasProductDetailsError, id);
  const hasAnswer = useParametricSelector(selectProduct, id) !== undefined;
  const lastStatus = useAppSelector((state) => state.products.error?.status);
  const load = () => dispatch(getProduct({ payload: { id } }));

  if (product)
    return (
      <Page>
        <ProductIdContextProvider id={id}>
          <ProductCountContextProvider>
            <GiftCardValueContextProvider>
              <ProductDetails id={id} navFrom={navFrom} product={product} />
            </GiftCardValueContextProvider>
          </ProductCountContextProvider>
        </ProductIdContextProvider>
      </Page>
    );
  // An answer that comes without anything to sell makes no product.
  if ((hasFailed || hasAnswer) && !isLoading) {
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
  return (
    <Page>
      <FullScreenActivityIndicator />
    </Page>
  );
}

const Page = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <GlobalHeader />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  failure: { flex: 1, justifyContent: 'center', gap: Spacing.X5, padding: Spacing.GUTTER_TEXT },
  message: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
});
