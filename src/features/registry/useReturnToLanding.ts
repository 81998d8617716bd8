import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { RegistryStackScreens } from '@/core/routes';

/**
 * Returns a function that closes this screen and everything above it, and goes back to the landing
 * page of registries. Does nothing if the screen was already closed.
 */
export function useReturnToLanding(): () => void {
  const navigation = useNavigation();
  const { key, params } = useRoute();
  return () => {
    const stack = navigation.getState();
    if (!stack?.routes.some((route) => route.key === key)) return;
    // The parameters say where going back from the landing page leads.
    const action = StackActions.popTo(RegistryStackScreens.REGISTRY_LANDING, params, {
      merge: true,
    });
    navigation.dispatch({ ...action, target: stack.key });
  };
}
