import type { LayoutRectangle } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectProductIsAvailableStoresList } from '@/features/variants/availability';
import { selectLimitedStoresIds } from '../data/selectors';
import { NoStores } from './NoStores';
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
  onPlaceSelected: (place: LayoutRectangle) => void;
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
  onPlaceSelected,
}: FindAProductStoreListProps) {
  const storeIds = useAppSelector((state) =>
    shouldOnlyShowAvailableStoreIds
      ? selectProductIsAvailableStoresList(state, { productId, variantId })
      : selectLimitedStoresIds(state),
  );
  if (storeIds.length === 0) return <NoStores />;

  return storeIds.map((storeId) => (
    <SelectStoreButton
      handlePressStoreButton={handlePressStoreButton}
      isChangeMyStore={isChangeMyStore}
      isSelected={storeId === currentlySelectedStoreId}
      key={storeId}
      onPlaceSelected={onPlaceSelected}
      productId={productId}
      searchQuery={searchQuery}
      shouldShowAvailability={Boolean(productId || variantId)}
      sortByLocation={sortByLocation}
      storeId={storeId}
      variantId={variantId}
    />
  ));
}
