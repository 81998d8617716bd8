import { useNavigation } from '@react-navigation/native';
import { FindAStoreStackScreens, RootStackScreens } from '@/core/routes';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import type { FindAStoreParams } from './findAStoreParams';

/** Returns a function that opens the list of stores. `params` say what the store is for. */
export function useStoreFinder(params: FindAStoreParams): () => void {
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  return () => {
    if (!navigateLock()) return;
    navigation.navigate(RootStackScreens.FIND_A_STORE, {
      screen: FindAStoreStackScreens.FIND_A_STORE,
      params,
    });
  };
}
