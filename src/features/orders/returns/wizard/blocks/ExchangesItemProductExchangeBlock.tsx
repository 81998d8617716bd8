/*
 * Lets the shopper pick the variant that replaces the current piece. The product and its selected
 * variant come from the store under a key of their own, and the flow receives the chosen sku when
 * the shopper continues. Until the product is available, ProductStatus takes the place of the
 * pickers. If the product offers no choice, the shopper can still replace the piece, go back or
 * take a refund, and each of these reports its own event.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { ImageCarousel } from '@/features/product-page/carousel/ImageCarousel';
import { ProductDescriptions } from '@/features/product-page/description/ProductDescriptions';
import { ProductStatus } from '@/features/product-page/page/ProductStatus';
import {
  selectProduct,
  selectValidSelectedVariantId,
} from '@/features/products/details/chosenVariant';
import { selectIsPendingProductDetails } from '@/features/products/details/selectors';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import { ProductExchangeDetailsVariantAttributes } from '@/features/variants/pickers/ProductExchangeDetailsVariantAttributes';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { returnsNoExchangeVariantsEvent } from '../../events';
import { useExchangesFlow } from '../ExchangesFlowContext';
import { exchangeKeyOf, exchangeOf } from '../exchangedProduct';
import { chooseExchange, chooseWish, currentItem, goBack } from '../flow';
import { ReturnStepPage } from '../ReturnStepPage';

/** Asks which variant to send in exchange. */
export function ExchangesItemProductExchangeBlock() {
  const { flow, setFlow } = useExchangesFlow();
  const { product: item } = currentItem(flow);
  const key = exchangeKeyOf(item);
  const isPending = useParametricSelector(selectIsPendingProductDetails, key);
  const known = useParametricSelector(selectProduct, key);
  // A product that is already in the store is ignored while its details are being requested, so
  // the shopper can't continue with it before the request ends.
  const product = isPending ? undefined : known;
  const sku = useParametricSelector(selectValidSelectedVariantId, key);
  // True while the product is unknown, so the button says "Continue" until it is certain that
  // there is nothing to choose. One attribute with a single value is enough to count as a choice;
  // a product without attributes has none.
  const hasChoice = !product || product.variationAttributes.some(({ values }) => values.length > 0);

  // The next button is disabled without a product and a sku, so a variant is selected by the time
  // this runs.
  function goOn() {
    if (!hasChoice) returnsNoExchangeVariantsEvent('replace');
    setFlow(chooseExchange(flow, sku));
  }
  function returnToOptions() {
    if (!hasChoice) returnsNoExchangeVariantsEvent('previous');
    setFlow(goBack(flow));
  }
  // Replaces the wish to exchange with a refund and leaves this step. With two pieces, doing so
  // for the first leads to the return option of the second.
  function chooseRefund() {
    returnsNoExchangeVariantsEvent('refund instead');
    setFlow(chooseWish(flow, 'RETURN'));
  }
  return (
    <ReturnStepPage
      nextDisabled={!product || !sku}
      nextText={hasChoice ? undefined : 'Replace'}
      onPressNext={goOn}
      onPressPrev={returnToOptions}
    >
      {product ? (
        <ProductIdContextProvider id={key}>
          <View style={styles.product}>
            <SectionHeader title="Select your exchange" />
            <Text maxFontSizeMultiplier={1.5} style={styles.name}>
              {product.title}
            </Text>
            {product.variants.length > 0 && <ImageCarousel navFrom="exchange" />}
            <ProductExchangeDetailsVariantAttributes onChooseRefund={chooseRefund} />
            {product.variants.length > 0 && <ProductDescriptions navFrom="exchange" />}
          </View>
        </ProductIdContextProvider>
      ) : (
        <ProductStatus request={exchangeOf(item)} />
      )}
    </ReturnStepPage>
  );
}

const styles = StyleSheet.create({
  product: { gap: Spacing.X3, paddingTop: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  name: { ...BodyTextStyles.small, textAlign: 'center' },
});
