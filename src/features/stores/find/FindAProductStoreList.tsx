/*
 * Draws one button for each store that matches the search. The ids and their order come from the
 * store, either all listed stores or only those where the product is available; the summaries
 * supply what the search is tested against. Choosing a store and reporting the place of the
 * selected button are passed up to the parent, so the list keeps no state.
 */
import type { LayoutRectangle } from 'react-native';
import { own } from '@/core/records/own';
import { useAppSelector } from '@/core/store/hooks';
import { selectProductIsAvailableStoresList } from '@/features/products/details/storeStock';
import { selectLimitedStoresIds, selectSummaries } from '../selectors';
import { isFoundBy } from './isFoundBy';
import { NoStores } from './NoStores';
import { SelectStoreButton } from './SelectStoreButton';

interface FindAProductStoreListProps {
  currentlySelectedStoreId: string;
  productId: string;
  variantId: string;
  /**
   * Availability is looked up by productId and variantId, so both should be known when this is
   * set.
   */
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
  const stores = useAppSelector(selectSummaries);
  // No ids at all, so there is nothing to search and NoStores gets no query. The later return
  // passes the query, because there the search itself removed the stores.
  if (storeIds.length === 0) return <NoStores />;

  const foundIds = storeIds.filter((id) => {
    // An id can come from the stock list without having a summary. Such a store is dropped here,
    // since it could be neither matched nor described.
    const store = own(stores, id);
    return store !== undefined && isFoundBy(searchQuery, store);
  });
  if (foundIds.length === 0) return <NoStores searchQuery={searchQuery} />;
  // filter keeps the order of the ids, so a search shortens the list without rearranging it.
  return foundIds.map((storeId) => (
    <SelectStoreButton
      handlePressStoreButton={handlePressStoreButton}
      isChangeMyStore={isChangeMyStore}
      isSelected={storeId === currentlySelectedStoreId}
      key={storeId}
      onPlaceSelected={onPlaceSelected}
      productId={productId}
      shouldShowAvailability={Boolean(productId || variantId)}
      sortByLocation={sortByLocation}
      storeId={storeId}
      variantId={variantId}
    />
  ));
}
