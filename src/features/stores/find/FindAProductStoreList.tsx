import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectProductIsAvailableStoresList } from '@/features/variants/availability';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectLimitedStoresIds } from '../data/selectors';
import { SelectStoreButton } from './SelectStoreButton';

interface FindAProductStoreListProps {
  currentlySelectedStoreId: string;
  productId: string;
  variantId: string;
  shouldOnlyShowAvailableStoreIds: boolean;
  isChangeMyStore?: boolean;
  searchQuery: string;
  sortByLocation?: boolean;
  handlePressStoreButton: (storeId: string) => void;
}

export function FindAProductStoreList({
  currentlySelectedStoreId,
  productId,
  variantId,
  shouldOnlyShowAvailableStoreIds,
  isChangeMyStore = false,
  searchQuery,
  sortByLocation = false,
  handlePressStoreButton,
}: FindAProductStoreListProps) {
  const storeIds = useAppSelector((state) =>
    shouldOnlyShowAvailableStoreIds
      ? selectProductIsAvailableStoresList(state, { productId, variantId })
      : selectLimitedStoresIds(state),
  );
  if (storeIds.length === 0) return <Text style={styles.empty}>No stores were found.</Text>;

  return storeIds.map((storeId) => (
    <SelectStoreButton
      handlePressStoreButton={handlePressStoreButton}
      isChangeMyStore={isChangeMyStore}
      isSelected={storeId === currentlySelectedStoreId}
      key={storeId}
      productId={productId}
      searchQuery={searchQuery}
      shouldShowAvailability={Boolean(productId || variantId)}
      sortByLocation={sortByLocation}
      storeId={storeId}
      variantId={variantId}
    />
  ));
}

const styles = StyleSheet.create({
  empty: { ...BodyTextStyles.medium, padding: 24, textAlign: 'center' },
});
