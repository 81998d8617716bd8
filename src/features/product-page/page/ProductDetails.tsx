import { ScrollView, StyleSheet } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { AddedToCartSheet } from '@/features/cart/added-sheet/AddedToCartSheet';
import { useAddedToCartSheet } from '@/features/cart/added-sheet/useAddedToCartSheet';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import type { ProductDetails as Product } from '@/features/products/details/productDetails';
import { RecentlyViewedProducts } from '@/features/products/recent/RecentlyViewedProducts';
import { CompleteTheLookButton } from '@/features/variants/complete-the-look/CompleteTheLookButton';
import { CompleteTheLookModule } from '@/features/variants/complete-the-look/CompleteTheLookModule';
import { ProductDetailsFulfillmentAndSavedListFullBlock } from '@/features/variants/fulfilment/ProductDetailsFulfillmentAndSavedListFullBlock';
import { AttributeNoticeCallout } from '@/features/variants/pickers/AttributeNoticeCallout';
import { ProductDetailsVariantAttributes } from '@/features/variants/pickers/ProductDetailsVariantAttributes';
import { ProductDetailsVariantAttributesForGiftCard } from '@/features/variants/pickers/ProductDetailsVariantAttributesForGiftCard';
import { GiftCardOptions } from '@/features/wallet/gift-cards/GiftCardOptions';
import { ImageCarousel } from '../carousel/ImageCarousel';
import { ProductComments } from '../comments/ProductComments';
import { ProductDescriptions } from '../details/ProductDescriptions';
import { ProductEventDetailsBlock } from '../event/ProductEventDetailsBlock';
import { ProductDetailsHeader } from '../header/ProductDetailsHeader';
import { ProductPromoCallout } from '../header/ProductPromoCallout';
import { NoticeRows } from '../notices/NoticeRows';
import { ProductQuestionsPreviewBlock } from '../questions/ProductQuestionsPreviewBlock';
import { ReviewPreviewRow } from '../rating/ReviewPreviewRow';
import { ServiceAddOnProducts } from '../services/ServiceAddOnProducts';
import { ComplementaryProducts } from '../suggestions/ComplementaryProducts';
import { FrequentlyBoughtWithModule } from '../suggestions/FrequentlyBoughtWithModule';
import { YouMayAlsoLikeModule } from '../suggestions/YouMayAlsoLikeModule';
import { ProductDetailsFooter } from '../summary/ProductDetailsFooter';
import { VisaPointsRow } from '../summary/VisaPointsRow';
import { ProductDetailsVideoPlayer } from '../video/ProductDetailsVideoPlayer';

interface ProductDetailsProps {
  id: string;
  product: Product;
  navFrom: string;
}

/** The blocks of the page in their order; each knows itself when it has nothing to show. */
export function ProductDetails({ id, product, navFrom }: ProductDetailsProps) {
  const variantId = useParametricSelector(selectValidSelectedVariantId, id);
  const addedSheet = useAddedToCartSheet();
  return (
    <ScrollView contentContainerStyle={styles.content}>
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
      <ProductDetailsFulfillmentAndSavedListFullBlock
        handleShowBottomSheet={addedSheet.handleShowBottomSheet}
        product={product}
      />
      <ServiceAddOnProducts />
      <ComplementaryProducts />
      <ProductEventDetailsBlock />
      <VisaPointsRow />
      <CompleteTheLookButton onPress={() => {}} productId={id} variantId={variantId} />
      <NoticeRows />
      <ReviewPreviewRow />
      <FrequentlyBoughtWithModule productId={id} />
      <YouMayAlsoLikeModule productId={id} />
      <ProductQuestionsPreviewBlock />
      <ProductDetailsVideoPlayer />
      <ProductDescriptions />
      <ProductComments />
      <CompleteTheLookModule product={product} variantId={variantId} />
      <RecentlyViewedProducts />
      <ProductDetailsFooter />
      {addedSheet.showSheet && <AddedToCartSheet {...addedSheet} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 130 } });
