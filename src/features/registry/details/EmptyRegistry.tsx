/*
 * Explains an empty item list and, where possible, offers a way out of it. The cases are checked
 * in a fixed order: an active filter, the owner of an inactive registry, the owner of an active
 * one, and finally a visitor. Only the third leads to the product search, through a function that
 * `useExploring` prepares.
 */
import { useNavigation } from '@react-navigation/native';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useUpdateProductSearch } from '@/features/search/opening/useUpdateProductSearch';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { openOnTab } from '@/ui/screens/navigation';
import { selectActiveRegistryIds, useIsWishlistById } from '../selectors';
import { nounOf } from '../texts';
import { HowToAddItems } from './HowToAddItems';

interface EmptyRegistryProps {
  registryId: string;
  isOwnerView: boolean;
  /** Only set if the list is empty because of the filter. */
  onClearFilter?: () => void;
}

/** Shown instead of the items if there are none. */
export function EmptyRegistry({ registryId, isOwnerView, onClearFilter }: EmptyRegistryProps) {
  const isWishlist = useIsWishlistById(registryId);
  // Called before the case is known, although a single case uses it, because hooks may not follow
  // an early return.
  const startExploring = useExploring();
  const noun = nounOf(isWishlist);
  const isActive = useAppSelector(selectActiveRegistryIds).includes(registryId);
  // Comes first because a filtered list may well have items. Checked later, an owner with a filter
  // would read that the registry is empty.
  if (onClearFilter) {
    return (
      <EmptyDataState
        buttonText="Clear All Filters"
        onPress={onClearFilter}
        subtitle={`Try adjusting your filters to view items in this ${noun.toLowerCase()}`}
        title="No Results Found"
      />
    );
  }
  // An inactive registry gets no button for exploring, just the advice to choose a new event date.
  if (isOwnerView && !isActive) {
    return (
      <EmptyDataState
        subtitle="To add items, choose a new event date under “Edit Details”."
        title={`Your ${noun} is Empty`}
      />
    );
  }
  // The registry is active here, as the previous check has returned for the owner of an inactive
  // one.
  if (isOwnerView) {
    return (
      <EmptyDataState
        buttonText="START EXPLORING"
        onPress={startExploring}
        subtitle="Start building your perfect gift list! Items will appear once they are added."
        title={`Your ${noun} is Empty`}
      >
        <HowToAddItems isWishlist={isWishlist} />
      </EmptyDataState>
    );
  }
  return (
    <EmptyDataState
      subtitle={`This ${noun.toLowerCase()} has no items yet. Please check back later!`}
      title={`This ${noun} is Empty`}
    />
  );
}

/** Returns a function that opens the search with all products. */
function useExploring() {
  // Read while rendering, since hooks can't be called from the press handler. The returned
  // function does its work only when pressed.
  const navigation = useNavigation();
  const { searchFromAlgoliaRefinements } = useUpdateProductSearch();
  return () => {
    openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.SEARCH);
    // The tab can't open two pages at the same time, so wait for the first one.
    requestAnimationFrame(() => searchFromAlgoliaRefinements(undefined, 'all', false, 'all'));
  };
}
