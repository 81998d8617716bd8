import { useNavigation } from '@react-navigation/native';
import { ExploreStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { openPage } from '@/ui/screens/navigation';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { getProduct } from '../record/operations';

/**
 * Returns a function that opens a product's page. It ignores a quick second tap and returns false.
 */
export function useProductOpener(): (id: string) => boolean {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  return (id) => {
    if (!navigateLock()) return false;
    openPage(navigation, ExploreStackScreens.PRODUCT, { id });
    dispatch(getProduct({ payload: { id } }));
    return true;
  };
}
