/*
 * Shows how many filters are applied and opens the drawer that holds them.
 */
import { DrawerActions, useNavigation } from '@react-navigation/native';
import { Keyboard } from '@/platform/keyboard';
import { selectAppliedFilterCount } from '../state/appliedFilters';
import { useSearchSelector } from '../state/OwnSearch';
import { HeaderButton } from './HeaderButton';

export function AlgoliaFiltersButton() {
  const navigation = useNavigation();
  const count = useSearchSelector(selectAppliedFilterCount);

  function openFilters() {
    // Comes before the drawer opens, so that a keyboard left up by a search field doesn't stay
    // over it.
    Keyboard.dismiss();
    navigation.dispatch(DrawerActions.openDrawer());
  }

  return <HeaderButton onPress={openFilters} title={`Filters (${count})`} />;
}
