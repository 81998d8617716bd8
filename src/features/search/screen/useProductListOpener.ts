import { useNavigation } from '@react-navigation/native';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { openOnTab } from '@/ui/screens/navigation';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useSearchDispatch } from '../state/OwnSearch';
import { searchAtOnce } from './typedSearch';

/** Opens the list of all products found from the search screen. */
export function useProductListOpener() {
  const dispatch = useSearchDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();

  const openProductList = whileOpen(() =>
    openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.DRAWER_PRODUCT_LIST),
  );

  return {
    openProductList,
    /** Opens the list even if the search fails, because the list shows the error. */
    async searchAndOpenProductList(query: string) {
      await dispatch(searchAtOnce(query));
      openProductList();
    },
  };
}
