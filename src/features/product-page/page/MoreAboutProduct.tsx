/*
 * Draws the lower blocks of the product page in a fixed order and links the button for the look to
 * the module further down. The module's wrapper stores its vertical position whenever it is laid
 * out, and a press on the button passes that position to the `scrollTo` function of the parent.
 * Mounting this component also starts the reports about the product.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { ProductDetailsDivider } from '@/features/products/ProductDetailsDivider';
import { RecentlyViewedProducts } from '@/features/products/recent/RecentlyViewedProducts';
import { CompleteTheLookButton } from '../complete-the-look/CompleteTheLookButton';
import { CompleteTheLookModule } from '../complete-the-look/CompleteTheLookModule';
import { ProductDescriptions } from '../description/ProductDescriptions';
import { ProductEventDetailsBlock } from '../event/ProductEventDetailsBlock';
import { NoticeRows } from '../notices/NoticeRows';
import { ProductComments } from '../opinions/ProductComments';
import { ProductQuestionsPreviewBlock } from '../opinions/ProductQuestionsPreviewBlock';
import { ReviewPreviewRow } from '../opinions/ReviewPreviewRow';
import { ServiceAddOnProducts } from '../services/ServiceAddOnProducts';
import { ComplementaryProducts } from '../suggestions/ComplementaryProducts';
import { FrequentlyBoughtWithModule } from '../suggestions/FrequentlyBoughtWithModule';
import { YouMayAlsoLikeModule } from '../suggestions/YouMayAlsoLikeModule';
import { ProductDetailsFooter } from '../summary/ProductDetailsFooter';
import { VisaPointsRow } from '../summary/VisaPointsRow';
import { ProductDetailsVideoPlayer } from '../video/ProductDetailsVideoPlayer';
import { useProductReports } from './useProductReports';

interface MoreAboutProductProps {
  id: string;
  product: ProductDetails;
  scrollTo: (y: number) => void;
}

/** The blocks below the purchase options. Each one hides itself if it has nothing to show. */
export function MoreAboutProduct({ id, product, scrollTo }: MoreAboutProductProps) {
  // Kept in a ref because nothing drawn depends on it, so a new layout needn't draw the blocks
  // again. Zero means that the module has not been measured yet.
  const lookPosition = useRef(0);
  // Reports are sent from here because this component is drawn after the main part of the page.
  useProductReports(product);

  // A press before the first layout does nothing, as a position of 0 would send the shopper to the
  // top of the page instead.
  function scrollToLook() {
    if (lookPosition.current > 0) scrollTo(lookPosition.current);
  }

  return (
    <>
      <ServiceAddOnProducts />
      <ComplementaryProducts />
      <ProductEventDetailsBlock />
      <VisaPointsRow />
      <CompleteTheLookButton onPress={scrollToLook} />
      <NoticeRows />
      <ReviewPreviewRow />
      <FrequentlyBoughtWithModule productId={id} />
      <YouMayAlsoLikeModule productId={id} />
      <ProductQuestionsPreviewBlock />
      <ProductDetailsVideoPlayer />
      <ProductDescriptions />
      <ProductComments />
      <View
        onLayout={({ nativeEvent }) => {
          // React Native measures `y` from the parent view, so it works as a scroll offset while
          // that parent starts at the top of the scroll content. Blocks above that change height
          // move the wrapper, which updates the position.
          lookPosition.current = nativeEvent.layout.y;
        }}
      >
        <CompleteTheLookModule />
      </View>
      <ProductDetailsDivider />
      <RecentlyViewedProducts />
      <ProductDetailsFooter />
    </>
  );
}
