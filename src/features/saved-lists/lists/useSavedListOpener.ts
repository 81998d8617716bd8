import { useNavigation } from '@react-navigation/native';
import { RootStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { getSavedListItems } from '../operations';

/**
 * Returns a function that loads a list's items and opens its page. It ignores a quick second tap and
 * returns false.
 */
export function useSavedListOpener(): (savedListId: string) => boolean {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  return (savedListId) => {
    if (!navigateLock()) return false;
    dispatch(getSavedListItems(savedListId));
    navigation.navigate(RootStackScreens.SAVED_LIST_ITEMS, { savedListId });
    return true;
  };
}
