import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ExploreStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { selectProductDetails } from '@/features/products/details/selectors';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import { getProduct } from '@/features/products/record/operations';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { GiftCardValueContextProvider } from '@/features/variants/fulfillment/buying/GiftCardValueContext';
import { SelectedServicesContextProvider } from '@/features/variants/fulfillment/buying/SelectedServicesContext';
import { ProductCountContextProvider } from '@/features/variants/fulfillment/quantity/ProductCountContext';
import { whenIdle } from '@/platform/whenIdle';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useHeaderBack } from '@/ui/headers/useHeaderBack';
import { useParams } from '@/ui/screens/useParams';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Colors } from '@/ui/theme/colors';
import { WebViewShowProvider } from '../description/WebViewShow';
import { ProductScreenHeaderRight } from '../header/ProductScreenHeaderRight';
import { ProductDetails } from './ProductDetails';
import { ProductPreview } from './ProductPreview';
import { ProductStatus } from './ProductStatus';

/**
 * A module runs when one of its exports is first used. This runs those of the page early, while the
 * product is loading.
 */
const readPage = () => void ProductDetails;

declare module '@/core/routeParams' {
  interface RouteParams {
    [ExploreStackScreens.PRODUCT]: {
      id?: string;
      /** Where the page was opened from, such as "cart". */
      navFrom?: string;
      /** The card that was pressed to open the page. */
      card?: ProductCardRecord;
      /** The variant to select at first. */
      sku?: string;
    };
  }
}

/**
 * The product page. The code that opens it has already started to load the product. If the product
 * is in the state, it is shown at once.
 */
export function ProductScreen() {
  const {
    id = '',
    navFrom = 'explore',
    card,
    sku,
  } = useParams<typeof ExploreStackScreens.PRODUCT>();
  const product = useParametricSelector(selectProductDetails, id);
  const isGiftCard = product?.isGiftCard ?? false;
  const goBack = useHeaderBack({});
  const request = { id, variantId: sku };
  useRefreshWhenShown([
    useRead(getProduct, { payload: product ? { id, isRefresh: true } : request }),
  ]);
  useEffect(() => whenIdle(readPage), []);

  return (
    <WebViewShowProvider>
      <View style={styles.page}>
        {isGiftCard ? (
          <PageHeader backgroundColor={Colors.WHITE} title="Gift Cards" />
        ) : (
          <GlobalHeader
            backgroundColor={Colors.WHITE}
            renderRight={() => <ProductScreenHeaderRight productId={id} />}
          />
        )}
        {product ? (
          <ProductIdContextProvider id={id}>
            <ProductCountContextProvider>
              <GiftCardValueContextProvider>
                <SelectedServicesContextProvider>
                  <ProductDetails
                    id={id}
                    navFrom={navFrom}
                    product={product}
                    seenPicture={card?.image}
                  />
                </SelectedServicesContextProvider>
              </GiftCardValueContextProvider>
            </ProductCountContextProvider>
          </ProductIdContextProvider>
        ) : (
          <ProductStatus
            onGoBack={goBack}
            request={request}
            whilePending={card && <ProductPreview card={card} />}
          />
        )}
      </View>
    </WebViewShowProvider>
  );
}

const styles = StyleSheet.create({
  // The summary bar is hidden below the bottom edge.
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.WHITE },
});
