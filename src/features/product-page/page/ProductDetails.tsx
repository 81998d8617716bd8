import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { LiveChatFloatingActionButton } from '@/features/account/support/LiveChatFloatingActionButton';
import { AddedToCartSheet } from '@/features/cart/added-sheet/AddedToCartSheet';
import { useAddedToCartSheet } from '@/features/cart/added-sheet/useAddedToCartSheet';
import type { ProductDetails as Product } from '@/features/products/details/productDetails';
import { RecentlyViewedProducts } from '@/features/products/recent/RecentlyViewedProducts';
import { CompleteTheLookButton } from '@/features/variants/complete-the-look/CompleteTheLookButton';
import { CompleteTheLookModule } from '@/features/variants/complete-the-look/CompleteTheLookModule';
import { ProductDetailsFulfillmentAndSavedListFullBlock } from '@/features/variants/fulfilment/ProductDetailsFulfillmentAndSavedListFullBlock';
import { AttributeNoticeCallout } from '@/features/variants/pickers/AttributeNoticeCallout';
import { ProductDetailsVariantAttributes } from '@/features/variants/pickers/ProductDetailsVariantAttributes';
import { ProductDetailsVariantAttributesForGiftCard } from '@/features/variants/pickers/ProductDetailsVariantAttributesForGiftCard';
import { GiftCardOptions } from '@/features/wallet/gift-cards/buying/GiftCardOptions';
import { BelowTheFold } from '@/ui/screens/BelowTheFold';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Spacing } from '@/ui/theme/spacing';
import { ImageCarousel } from '../carousel/ImageCarousel';
import { ProductDescriptions } from '../details/ProductDescriptions';
import { ProductEventDetailsBlock } from '../event/ProductEventDetailsBlock';
import { ProductDetailsHeader } from '../header/ProductDetailsHeader';
import { ProductPromoCallout } from '../header/ProductPromoCallout';
import { NoticeRows } from '../notices/NoticeRows';
import { ProductComments } from '../opinions/ProductComments';
import { ProductQuestionsPreviewBlock } from '../opinions/ProductQuestionsPreviewBlock';
import { ReviewPreviewRow } from '../opinions/ReviewPreviewRow';
import { ServiceAddOnProducts } from '../services/ServiceAddOnProducts';
import { ComplementaryProducts } from '../suggestions/ComplementaryProducts';
import { FrequentlyBoughtWithModule } from '../suggestions/FrequentlyBoughtWithModule';
import { YouMayAlsoLikeModule } from '../suggestions/YouMayAlsoLikeModule';
import { ProductDetailsFooter } from '../summary/ProductDetailsFooter';
import { ProductSummary } from '../summary/ProductSummary';
import { PRODUCT_SUMMARY_HEIGHT } from '../summary/summaryBar';
import { useSummaryBar } from '../summary/useSummaryBar';
import { VisaPointsRow } from '../summary/VisaPointsRow';
import { ProductDetailsVideoPlayer } from '../video/ProductDetailsVideoPlayer';
import { scrollToTopPdpEvent } from './events';
import { ProductDetailsDivider } from './ProductDetailsDivider';
import { useProductReports } from './useProductReports';

interface ProductDetailsProps {
  id: string;
  product: Product;
  navFrom: string;
}

/** The blocks of the page in their order; each knows itself when it has nothing to show. */
export function ProductDetails({ id, product, navFrom }: ProductDetailsProps) {
  const page = useRef<ScrollView>(null);
  const lookPosition = useRef(0);
  const { isSummaryShown, onScroll } = useSummaryBar();
  const addedSheet = useAddedToCartSheet();
  useProductReports(product);

  const scrollTo = (y: number) => page.current?.scrollTo({ y, animated: true });
  function scrollToTop() {
    scrollToTopPdpEvent();
    scrollTo(0);
  }
  function scrollToLook() {
    if (lookPosition.current > 0) scrollTo(lookPosition.current);
  }

  return (
    <>
      <KeyboardAwareScrollView
        contentContainerStyle={styles.content}
        onScroll={onScroll}
        ref={page}
        showsVerticalScrollIndicator={false}
      >
        <ProductDetailsHeader product={product} />
        <ProductPromoCallout product={product} />
        <ImageCarousel navFrom={navFrom} />
        {product.isGiftCard ? (
          <>
            <ProductDetailsVariantAttributesForGiftCard />
            <GiftCardOptions />
          </>
        ) : (
          <ProductDetailsVariantAttributes />
        )}
        <AttributeNoticeCallout />
        <BelowTheFold>
          <ProductDetailsFulfillmentAndSavedListFullBlock
            handleShowBottomSheet={addedSheet.handleShowBottomSheet}
            product={product}
          />
          <BelowTheFold>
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
                lookPosition.current = nativeEvent.layout.y;
              }}
            >
              <CompleteTheLookModule />
            </View>
            <ProductDetailsDivider />
            <RecentlyViewedProducts />
            <ProductDetailsFooter />
          </BelowTheFold>
        </BelowTheFold>
      </KeyboardAwareScrollView>
      <ProductSummary
        onPressScrollToTop={scrollToTop}
        product={product}
        shouldShow={isSummaryShown}
      />
      {addedSheet.showSheet && <AddedToCartSheet {...addedSheet} />}
      <LiveChatFloatingActionButton
        isExtended
        marginBottom={Spacing.X3 + (isSummaryShown ? PRODUCT_SUMMARY_HEIGHT : 0)}
        origin={`PDP ${id}`}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
