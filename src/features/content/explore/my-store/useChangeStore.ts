import { useNavigation } from '@react-navigation/native';
import { FindAStoreStackScreens, RootStackScreens } from '@/core/routes';

/** Opens the list of stores, to choose another one. */
export function useChangeStore() {
  const navigation = useNavigation();
  return () =>
    navigation.navigate(RootStackScreens.FIND_A_STORE, {
      screen: FindAStoreStackScreens.FIND_A_STORE,
      params: { isChangeMyStore: true },
    });
}
