import { useNavigation } from '@react-navigation/native';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { useUpdateProductSearch } from '@/features/search/state/useUpdateProductSearch';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { openOnTab } from '@/ui/screens/ways';
import { useIsWishlistById } from '../selectors';
import { nounOf } from '../texts';
import { HowToAddItems } from './HowToAddItems';

interface EmptyRegistryProps {
  registryId: string;
  isOwnerView: boolean;
  /** Given when only the filter leaves nothing. */
  onClearFilter?: () => void;
}

/** Stands in for the items. */
export function EmptyRegistry({ registryId, isOwnerView, onClearFilter }: EmptyRegistryProps) {
  const isWishlist = useIsWishlistById(registryId);
  const startExploring = useExploring();
  const noun = nounOf(isWishlist);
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

/** Opens all products, with the search to go back to. */
function useExploring() {
  const navigation = useNavigation();
  const { searchFromAlgoliaRefinements } = useUpdateProductSearch();
  return () => {
    openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.SEARCH);
    // The tab takes one page at a time.
    requestAnimationFrame(() => searchFromAlgoliaRefinements(undefined, 'all', false, 'all'));
  };
}
