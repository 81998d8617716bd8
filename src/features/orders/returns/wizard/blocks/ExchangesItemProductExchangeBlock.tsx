import { StyleSheet, Text } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { ImageCarousel } from '@/features/product-page/carousel/ImageCarousel';
import { ProductDescriptions } from '@/features/product-page/details/ProductDescriptions';
import { ProductIdContextProvider } from '@/features/products/components/ProductIdContext';
import {
  selectProduct,
  selectValidSelectedVariantId,
} from '@/features/products/details/chosenVariant';
import { ProductExchangeDetailsVariantAttributes } from '@/features/variants/pickers/ProductExchangeDetailsVariantAttributes';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { BodyTextStyles } from '@/ui/theme/type';
import { returnsNoExchangeVariantsEvent } from '../../events';
import { useExchangesFlow } from '../ExchangesFlowContext';
import { exchangeKeyOf } from '../exchangedProduct';
import { FlowPage, FlowSection } from '../FlowPage';
import { chooseExchange, chooseWish, currentItem, goBack } from '../flow';

/** Which variant is sent for a piece. */
export function ExchangesItemProductExchangeBlock() {
  const { flow, setFlow } = useExchangesFlow();
  const key = exchangeKeyOf(currentItem(flow).product);
  const product = useParametricSelector(selectProduct, key);
  const sku = useParametricSelector(selectValidSelectedVariantId, key);
  const hasVariants = Boolean(product?.variants.length);

  function goOn() {
    if (!hasVariants) returnsNoExchangeVariantsEvent('replace');
    setFlow(chooseExchange(flow, sku));
  }
  function returnToOptions() {
    if (product && !hasVariants) returnsNoExchangeVariantsEvent('previous');
    setFlow(goBack(flow));
  }
  function takeMoney() {
    returnsNoExchangeVariantsEvent('refund instead');
    setFlow(chooseWish(flow, 'RETURN'));
  }
  return (
    <FlowPage nextDisabled={!sku} onPressNext={goOn} onPressPrev={returnToOptions}>
      <FlowSection>
        {product ? (
          <ProductIdContextProvider id={key}>
            <SectionHeader title="Select your exchange" />
            <Text maxFontSizeMultiplier={1.5} style={styles.name}>
              {product.title}
            </Text>
            <ImageCarousel navFrom="exchange" />
            <ProductExchangeDetailsVariantAttributes onChooseRefund={takeMoney} />
            <ProductDescriptions navFrom="exchange" />
          </ProductIdContextProvider>
        ) : (
          <FullScreenActivityIndicator />
        )}
      </FlowSection>
    </FlowPage>
  );
}

const styles = StyleSheet.create({ name: { ...BodyTextStyles.small, textAlign: 'center' } });
