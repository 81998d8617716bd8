/*
 * Chooses between a privacy notice and the grid of a registry's items, with a header for the owner
 * or for guests. RegistryDetailsView reads the registry and whether purchases are hidden, then
 * hands over to RegistryItems. That component runs the items through useRegistryItemSortAndFilter
 * and gives the result to the grid, together with the header, the controls and the empty state.
 */
import { StyleSheet, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { RegistryPrivacy } from '@/features/registry/types';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Spacing } from '@/ui/theme/spacing';
import { RegistryItemsGrid } from '../items/grid/RegistryItemsGrid';
import { RegistrySortValue, selectFormattedRegistryItems } from '../items/selectors';
import { RegistryFilterValue } from '../items/sorting/filter';
import { RegistryFilter } from '../items/sorting/RegistryFilter';
import { RegistrySort } from '../items/sorting/RegistrySort';
import { useRegistryItemSortAndFilter } from '../items/sorting/useRegistryItemSortAndFilter';
import { useIsWishlistById } from '../selectors';
import { nounOf } from '../texts';
import { EmptyRegistry } from './EmptyRegistry';
import { RegistryDetailsContributorHeader } from './RegistryDetailsContributorHeader';
import { RegistryDetailsOwnerHeader } from './RegistryDetailsOwnerHeader';
import { selectHidesPurchases, selectRegistryById } from './selectors';

interface RegistryDetailsViewProps {
  registryId: string;
  /** Whether to show the registry as its owner sees it. */
  isOwnerView: boolean;
}

/** The header and the items of a registry. */
export function RegistryDetailsView({ registryId, isOwnerView }: RegistryDetailsViewProps) {
  const registry = useParametricSelector(selectRegistryById, registryId);
  const hideDetails = useParametricSelector(selectHidesPurchases, registryId);
  const noun = nounOf(useIsWishlistById(registryId));
  // An owner who previews a private registry as a guest gets this notice too, because the test is
  // on the view and not on ownership. A registry that isn't in the store passes on to the grid.
  if (!isOwnerView && registry?.privacy === RegistryPrivacy.PRIVATE) {
    return (
      <EmptyDataState
        subtitle={`This ${noun.toLowerCase()} is private and cannot be viewed.`}
        title={`This ${noun} is Private`}
      />
    );
  }
  return (
    <RegistryItems
      hideDetails={hideDetails}
      isOwnerView={isOwnerView}
      // Resets the filter, because the button to change it may disappear.
      key={String(hideDetails)}
      registryId={registryId}
    />
  );
}

interface RegistryItemsProps extends RegistryDetailsViewProps {
  hideDetails: boolean;
}

function RegistryItems({ registryId, isOwnerView, hideDetails }: RegistryItemsProps) {
  const items = useParametricSelector(selectFormattedRegistryItems, registryId);
  // What the hook returns besides the sort, the filter and their handlers goes to the grid
  // unchanged through display.
  const { currentSort, currentFilter, handleSortChange, handleFilterChange, ...display } =
    useRegistryItemSortAndFilter({ registryId, items });
  // Both headers take the same props, so they can be swapped. The capital letter makes JSX treat
  // the variable as a component and not as a tag name.
  const Header = isOwnerView ? RegistryDetailsOwnerHeader : RegistryDetailsContributorHeader;
  // items is the list before filtering, which separates two kinds of empty grid. With 3 items that
  // the filter all excludes, the controls stay and the empty state can reset the filter to ALL.
  // With 0 items there is nothing to sort or clear, so the controls are left out and onClearFilter
  // is undefined.
  return (
    <RegistryItemsGrid
      {...display}
      emptyState={
        <EmptyRegistry
          isOwnerView={isOwnerView}
          onClearFilter={
            items.length > 0 ? () => handleFilterChange(RegistryFilterValue.ALL) : undefined
          }
          registryId={registryId}
        />
      }
      header={
        <>
          <Header registryId={registryId} />
          {items.length > 0 && (
            <View style={styles.controls}>
              <RegistryFilter
                currentFilter={currentFilter}
                hideDetails={hideDetails}
                onFilterChange={handleFilterChange}
              />
              <RegistrySort currentSort={currentSort} onSortChange={handleSortChange} />
            </View>
          )}
        </>
      }
      hideDetails={hideDetails}
      isCategorySort={currentSort === RegistrySortValue.CATEGORY}
      isOwner={isOwnerView}
      registryId={registryId}
    />
  );
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Spacing.X2,
    padding: Spacing.GUTTER,
  },
});
