import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { RegistryStackScreens } from '@/core/routes';

/**
 * Closes this screen, where there is nothing left to do, for the first page of registries. It does so
 * also behind what the shopper is on meanwhile.
 */
export function useReturnToLanding(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const isOpen = navigation.getState()?.routes.some((route) => route.key === key);
    if (isOpen) navigation.dispatch(StackActions.popTo(RegistryStackScreens.REGISTRY_LANDING));
  };
}
