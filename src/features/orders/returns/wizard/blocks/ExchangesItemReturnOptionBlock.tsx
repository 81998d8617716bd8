/*
 * Asks what should happen to one piece of an item. The selection stays in local state until the
 * shopper continues; then chooseWish stores it and picks the next step. Selecting anything other
 * than a refund also requests the product at once, so that loading can begin before the next step
 * opens.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { getProduct } from '@/features/products/record/operations';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { BodyTextStyles } from '@/ui/theme/type';
import { ReturnedProduct } from '../../ReturnedProduct';
import { useExchangesFlow } from '../ExchangesFlowContext';
import { exchangeOf } from '../exchangedProduct';
import { chooseWish, currentItem, currentPiece, goBack, type Wish } from '../flow';
import { OptionRow } from '../OptionRow';
import { ReturnProduct, ReturnSection, ReturnStepPage } from '../ReturnStepPage';

/**
 * The Record type makes the compiler demand a label for each Wish.
 */
const LABELS: Record<Wish, string> = {
  EXCHANGE: 'I want an exchange',
  REPLACEMENT: 'I want a replacement',
  RETURN: 'I want a refund',
};

/** Asks whether the shopper wants a refund, an exchange or a replacement. */
export function ExchangesItemReturnOptionBlock() {
  const dispatch = useAppDispatch();
  const { flow, setFlow } = useExchangesFlow();
  const { product, pieces } = currentItem(flow);
  // Read when the component mounts, so the screen has to remount it for each piece; otherwise the
  // answer for one piece would appear selected for the next.
  const [wish, setWish] = useState(currentPiece(flow).wish);
  // Two of the three wishes are offered. An item with a defining attribute, such as a shoe with a
  // size, can be exchanged for another variant; an item without one can only be replaced by the
  // same product.
  const instead: Wish = product.definingAttributes.length > 0 ? 'EXCHANGE' : 'REPLACEMENT';

  // The request stores the product under the exchange key, which is where the exchange step looks
  // for it.
  function choose(chosen: Wish) {
    if (chosen !== 'RETURN') dispatch(getProduct({ payload: exchangeOf(product) }));
    setWish(chosen);
  }
  return (
    <ReturnStepPage
      nextDisabled={!wish}
      onPressNext={() => wish && setFlow(chooseWish(flow, wish))}
      onPressPrev={() => setFlow(goBack(flow))}
    >
      <ReturnSection>
        <SectionHeader
          isHeading={false}
          title={`item ${flow.itemIndex + 1} out of ${flow.items.length}`}
        />
        <ReturnProduct>
          <ReturnedProduct product={product} />
        </ReturnProduct>
      </ReturnSection>
      <ReturnSection>
        <SectionHeader title="What would you like to do?" />
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {`Quantity ${flow.pieceIndex + 1} out of ${pieces.length}`}
        </Text>
        {[instead, 'RETURN' as const].map((option) => (
          <OptionRow isSelected={option === wish} key={option} onPress={() => choose(option)}>
            <Text maxFontSizeMultiplier={1.5} style={BodyTextStyles.large}>
              {LABELS[option]}
            </Text>
          </OptionRow>
        ))}
      </ReturnSection>
    </ReturnStepPage>
  );
}

const styles = StyleSheet.create({ text: { ...BodyTextStyles.medium, textAlign: 'center' } });
