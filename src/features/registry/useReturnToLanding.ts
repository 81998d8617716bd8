import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { RegistryStackScreens } from '@/core/routes';

/**
 * Returns a function that closes this screen and everything above it, and goes back to the landing
 * page of registries. Does nothing if the screen was already closed.
 */
export function useReturnToLanding(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const isOpen = navigation.getState()?.routes.some((route) => route.key === key);
    if (isOpen) navigation.dispatch(StackActions.popTo(RegistryStackScreens.REGISTRY_LANDING));
  };
}
