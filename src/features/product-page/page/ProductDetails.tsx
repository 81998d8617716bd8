/*
 * Lays out the product page as one scroll view, with a summary bar, a chat button and a sheet for
 * added items outside it. Scrolling feeds `useSummaryBar`, whose answer shows or hides the bar and
 * moves the chat button. The purchase block opens the sheet through `addedSheet`, while the scroll
 * view's ref serves both the bar's way back to the top and the jump to a block in
 * `MoreAboutProduct`.
 */
import { useRef } from 'react';
import { type ImageSourcePropType, type ScrollView, StyleSheet } from 'react-native';
import { AddedToCartSheet } from '@/features/cart/added-sheet/AddedToCartSheet';
import { useAddedToCartSheet } from '@/features/cart/added-sheet/useAddedToCartSheet';
import type { ProductDetails as Product } from '@/features/products/details/productDetails';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { PageWithChat } from '@/features/support/PageWithChat';
import { ProductDetailsFulfillmentAndSavedListFullBlock } from '@/features/variants/fulfillment/ProductDetailsFulfillmentAndSavedListFullBlock';
import { AttributeNoticeCallout } from '@/features/variants/pickers/AttributeNoticeCallout';
import { ProductDetailsVariantAttributes } from '@/features/variants/pickers/ProductDetailsVariantAttributes';
import { ProductDetailsVariantAttributesForGiftCard } from '@/features/variants/pickers/ProductDetailsVariantAttributesForGiftCard';
import { GiftCardOptions } from '@/features/wallet/gift-cards/buying/GiftCardOptions';
import { clearOf } from '@/platform/scrolling/clearOf';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Later } from '@/ui/screens/Later';
import { Spacing } from '@/ui/theme/spacing';
import { ImageCarousel } from '../carousel/ImageCarousel';
import { ProductDetailsHeader } from '../header/ProductDetailsHeader';
import { ProductPromoCallout } from '../header/ProductPromoCallout';
import { ProductSummary } from '../summary/ProductSummary';
import { PRODUCT_SUMMARY_HEIGHT } from '../summary/summaryBar';
import { useSummaryBar } from '../summary/useSummaryBar';
import { scrollToTopPdpEvent } from './events';
import { MoreAboutProduct } from './MoreAboutProduct';

interface ProductDetailsProps {
  id: string;
  product: Product;
  navFrom: string;
  /** The picture from the product's card, which the shopper has already seen. */
  seenPicture?: ImageSourcePropType;
}

/** The main part of the product page, with the purchase options. The rest is drawn afterwards. */
export function ProductDetails({ id, product, navFrom, seenPicture }: ProductDetailsProps) {
  // Gives the functions below a handle on the scroll view, since scrolling is a command and not a
  // prop.
  const page = useRef<ScrollView>(null);
  const { isSummaryShown, onScroll } = useSummaryBar();
  // One object connects two distant parts: the fulfillment block gets its `handleShowBottomSheet`,
  // and the sheet gets all of its fields once `showSheet` is true.
  const addedSheet = useAddedToCartSheet();

  // Takes an offset in the scroll content, with 0 as the top. While the scroll view isn't mounted
  // the ref is null, and the call does nothing.
  const scrollTo = (y: number) => page.current?.scrollTo({ y, animated: true });
  // For the summary bar. The event is logged here and not in `scrollTo`, so that the jump to the
  // look doesn't count as a return to the top.
  function scrollToTop() {
    scrollToTopPdpEvent();
    scrollTo(0);
  }

  // The bar and the chat button come after the scroll view, so they stay in place while the
  // content moves. The chat button's bottom margin is `Spacing.X3` while the bar is hidden, and
  // grows by `PRODUCT_SUMMARY_HEIGHT` while it is shown, which keeps the button above the bar. A
  // gift card gets its own attribute pickers and the gift card options in place of the usual
  // pickers.
  return (
    <PageWithChat>
      <KeyboardAwareScrollView
        contentContainerStyle={styles.content}
        onScroll={onScroll}
        ref={page}
        showsVerticalScrollIndicator={false}
        style={clearOf({ bottom: PRODUCT_SUMMARY_HEIGHT })}
      >
        <ProductDetailsHeader product={product} />
        <ProductPromoCallout product={product} />
        <ImageCarousel navFrom={navFrom} standIn={seenPicture} />
        {product.isGiftCard ? (
          <>
            <ProductDetailsVariantAttributesForGiftCard />
            <GiftCardOptions />
          </>
        ) : (
          <ProductDetailsVariantAttributes />
        )}
        <AttributeNoticeCallout />
        <Later>
          <ProductDetailsFulfillmentAndSavedListFullBlock
            handleShowBottomSheet={addedSheet.handleShowBottomSheet}
            product={product}
          />
        </Later>
        <Later turn={2}>
          <MoreAboutProduct id={id} product={product} scrollTo={scrollTo} />
        </Later>
      </KeyboardAwareScrollView>
      <Later turn={2}>
        <ProductSummary
          onPressScrollToTop={scrollToTop}
          product={product}
          shouldShow={isSummaryShown}
        />
        <LiveChatFloatingActionButton
          isExtended
          marginBottom={Spacing.X3 + (isSummaryShown ? PRODUCT_SUMMARY_HEIGHT : 0)}
          origin={`PDP ${id}`}
        />
      </Later>
      {addedSheet.showSheet && <AddedToCartSheet {...addedSheet} />}
    </PageWithChat>
  );
}

/**
 * Lets the content fill the height of the scroll view when it is shorter than that.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
