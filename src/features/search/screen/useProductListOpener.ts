import { useNavigation } from '@react-navigation/native';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { openOnTab } from '@/ui/screens/ways';
import { searchAtOnce } from './typedSearch';

/** The ways from the search screen to the list of all products found. */
export function useProductListOpener() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();

  const openProductList = whileOpen(() =>
    openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.DRAWER_PRODUCT_LIST, {
      isFromSearchBar: true,
    }),
  );

  return {
    openProductList,
    /** The list also shows how a search failed. */
    async searchAndOpenProductList(query: string) {
      await dispatch(searchAtOnce(query));
      openProductList();
    },
  };
}
