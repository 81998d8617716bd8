import { StackActions, useNavigation } from '@react-navigation/native';
import { RootStackScreens } from '@/core/routes';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

/**
 * Returns a function that closes all sign-in screens, so that the shopper returns to where they
 * were.
 */
export function useLeaveSignIn(): () => void {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  return whileOpen(() => {
    const root = navigation.getParent();
    // If a link started the app, there is no screen below.
    if (root?.canGoBack()) root.goBack();
    else navigation.dispatch(StackActions.replace(RootStackScreens.MAIN));
  });
}
