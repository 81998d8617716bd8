import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { useProductOpener } from '@/features/products/opening/useProductOpener';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import { getProduct } from '@/features/products/record/operations';
import { chooseVariant } from '@/features/products/state/slice';
import { SelectedServicesContextProvider } from '@/features/variants/fulfillment/buying/SelectedServicesContext';
import {
  ProductCountContextProvider,
  useProductCount,
} from '@/features/variants/fulfillment/quantity/ProductCountContext';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { CTLBottomSheetHeader } from './CTLBottomSheetHeader';
import { LookPage } from './LookPage';
import type { LookProduct } from './look';

interface CompleteTheLookBottomSheetProps {
  look: LookProduct[];
  onClose: () => void;
}

/** Shows the products of a look one after the other, so that the shopper can buy each of them. */
export const CompleteTheLookBottomSheet = (props: CompleteTheLookBottomSheetProps) => (
  <ProductCountContextProvider>
    <SelectedServicesContextProvider>
      <LookSheet {...props} />
    </SelectedServicesContextProvider>
  </ProductCountContextProvider>
);

/**
 * The state is kept outside of the sheet's contents, which are unmounted while a page covers them.
 */
function LookSheet({ onClose, ...props }: CompleteTheLookBottomSheetProps) {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const openProduct = useProductOpener();
  const [, setQuantity] = useProductCount();
  // The page can get another look while the sheet is open.
  const [look] = useState(props.look);
  const [index, setIndex] = useState(0);
  const shown = useRef(0);
  const { card, variantId } = look[index] as LookProduct;
  // A separate key, so that choices made here don't affect the product's own page.
  const keptAs = `look ${card.id}`;
  const request = { id: card.id, keptAs, variantId, selectVariantId: true };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only loads a product when the index changes
  useLayoutEffect(() => {
    // If the request fails, a product that was loaded before is shown.
    dispatch(chooseVariant(variantId, keptAs));
    dispatch(getProduct({ payload: request }));
  }, [index]);

  function turnTo(next: number) {
    shown.current = next;
    setQuantity(1);
    setIndex(next);
  }
  function goOn(close: () => void) {
    // Stay if the shopper has moved to another product in the meantime.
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

// Limits the content to the maximum height of the sheet.
const styles = StyleSheet.create({ content: { flexShrink: 1 } });
