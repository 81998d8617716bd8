import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import {
  ProductCountContextProvider,
  useProductCount,
} from '@/features/product-page/page/ProductCountContext';
import { SelectedServicesContextProvider } from '@/features/product-page/services/SelectedServicesContext';
import { useProductOpener } from '@/features/products/opening/useProductOpener';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import { getProduct } from '@/features/products/record/operations';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { CTLBottomSheetHeader } from './CTLBottomSheetHeader';
import { LookPage } from './LookPage';
import type { LookProduct } from './look';

interface CompleteTheLookBottomSheetProps {
  look: LookProduct[];
  onClose: () => void;
}

/** Leads through the products of a look, to choose and buy them one by one. */
export const CompleteTheLookBottomSheet = (props: CompleteTheLookBottomSheetProps) => (
  <ProductCountContextProvider>
    <SelectedServicesContextProvider>
      <LookSheet {...props} />
    </SelectedServicesContextProvider>
  </ProductCountContextProvider>
);

/** All that the shopper does is kept outside of the sheet, which a page on top of it takes down. */
function LookSheet({ look, onClose }: CompleteTheLookBottomSheetProps) {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const openProduct = useProductOpener();
  const [, setQuantity] = useProductCount();
  const [index, setIndex] = useState(0);
  const shown = useRef(0);
  const { card, variantId } = look[index] as LookProduct;
  // Here the product has choices of its own: those on its page stay as they are.
  const keptAs = `look ${card.id}`;
  const request = { id: card.id, keptAs, variantId, selectVariantId: true };

  // biome-ignore lint/correctness/useExhaustiveDependencies: each turn to a product begins anew
  useLayoutEffect(() => {
    dispatch(getProduct({ payload: request }));
  }, [index]);

  function turnTo(next: number) {
    shown.current = next;
    setQuantity(1);
    setIndex(next);
  }
  function goOn(close: () => void) {
    // Who has turned to another product in the meantime stays there.
    if (shown.current !== index) return;
    if (index + 1 < look.length) turnTo(index + 1);
    else close();
  }
  return (
    <ProductIdContextProvider id={keptAs}>
      <BottomSheet
        spokenTitle="Complete the look"
        hasCloseIcon
        onClose={onClose}
        renderComponent={(close) => (
          <View style={[styles.content, { height }]}>
            <CTLBottomSheetHeader currentIndex={index} onTurn={turnTo} totalCount={look.length} />
            <LookPage
              onAdded={() => goOn(close)}
              onOpenPage={() => {
                close();
                openProduct(card.id);
              }}
              request={request}
            />
          </View>
        )}
      />
    </ProductIdContextProvider>
  );
}

// As high as the sheet may be.
const styles = StyleSheet.create({ content: { flexShrink: 1 } });
