import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { useStore } from 'react-redux';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import type { RootState } from '@/core/store/state';
import { openOnTab } from '@/ui/screens/navigation';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { SearchId, useSearchDispatch } from '../state/OwnSearch';
import { selectSearchText } from '../state/selectors';
import { searchAtOnce } from './typedSearch';

/** Opens the list of all products found from the search screen. */
export function useProductListOpener() {
  const searchId = use(SearchId);
  const dispatch = useSearchDispatch();
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();

  const openProductList = whileOpen(() =>
    openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.DRAWER_PRODUCT_LIST),
  );

  return {
    openProductList,
    /**
     * Opens the list even if the search fails, because the list shows the error. Stays on the page if
     * the shopper has entered another text in the meantime.
     */
    async searchAndOpenProductList(query: string) {
      await dispatch(searchAtOnce(query));
      if (selectSearchText(store.getState(), searchId) === query) openProductList();
    },
  };
}
