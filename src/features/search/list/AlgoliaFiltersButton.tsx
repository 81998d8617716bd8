import { DrawerActions, useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { selectAppliedFilterCount } from '../state/filterSections';
import { HeaderButton } from './HeaderButton';

export function AlgoliaFiltersButton() {
  const navigation = useNavigation();
  const count = useAppSelector(selectAppliedFilterCount);

  function openFilters() {
    Keyboard.dismiss();
    navigation.dispatch(DrawerActions.openDrawer());
  }

  return <HeaderButton onPress={openFilters} title={`Filters (${count})`} />;
}
