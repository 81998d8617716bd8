import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getProduct } from '@/features/products/record/operations';
import type { ProductCardRecord } from '@/features/search/state/cards';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { openOnTab } from '@/ui/screens/ways';
import { viewProductFromRecommenderModule } from './events';

/** Opens a suggested product on top of what the shopper looks at. */
export function useRecommendedProductOpener(moduleName: string, isFromSavedList = false) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const navigateLock = useNavigateLock();

  return ({ id, title }: Pick<ProductCardRecord, 'id' | 'title'>) => {
    if (!navigateLock()) return;
    // The tab with the saved lists has no product page of its own.
    if (isFromSavedList) {
      openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.PRODUCT, { id });
    } else {
      navigation.push(ExploreStackScreens.PRODUCT, { id });
    }
    dispatch(getProduct({ payload: { id } }));
    viewProductFromRecommenderModule(title, moduleName);
  };
}
