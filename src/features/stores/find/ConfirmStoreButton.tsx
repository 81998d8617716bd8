import { StyleSheet, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { selectStore } from '../selectors';
import { selectCanPickUpAt } from './canPickUpAt';
import type { FindAStoreParams } from './findAStoreParams';
import { isFoundBy } from './isFoundBy';
import { setStore } from './setStore';

interface ConfirmStoreButtonProps {
  chosenId: string;
  /** Whether the shopper has chosen a different store than the suggested one. */
  hasChanged: boolean;
  variantId: string;
  searchQuery: string;
  isChangeMyStore: boolean;
  params: FindAStoreParams;
  onPressComplete: () => void;
}

/** Confirms the chosen store. If it is already the product's pickup store, only closes the page. */
export function ConfirmStoreButton({
  chosenId,
  hasChanged,
  variantId,
  searchQuery,
  isChangeMyStore,
  params,
  onPressComplete,
}: ConfirmStoreButtonProps) {
  const { productId = '' } = params;
  const pickUp = { storeId: chosenId, productId, variantId };
  const canPickUp = useParametricSelector(selectCanPickUpAt, pickUp);
  const store = useParametricSelector(selectStore, chosenId);
  const paddingBottom = usePaddingBottom();
  const isCancel = productId !== '' && !(chosenId && hasChanged);
  const productTitle = isCancel ? 'Cancel' : 'Set Pick Up Store';
  // Don't confirm a store that the search has removed from the list.
  const isListed = store !== null && isFoundBy(searchQuery, store);

  function confirm() {
    if (!isCancel) setStore(chosenId, hasChanged, params);
    onPressComplete();
  }

  return (
    <View style={[styles.foot, { paddingBottom }]}>
      <GlobalButton
        disabled={!(isListed || isCancel) || !(isChangeMyStore || canPickUp)}
        onPress={confirm}
        title={productId ? productTitle : 'Set as my store'}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { padding: Spacing.X5, borderTopWidth: 1, borderColor: Colors.GRAY_100 },
});
