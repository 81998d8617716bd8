import { StackActions, useNavigation } from '@react-navigation/native';
import { RootStackScreens } from '@/core/routes';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

/** Closes the sign-in screens, all at once: the shopper is back where they were. */
export function useLeaveSignIn(): () => void {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  return whileOpen(() => {
    const root = navigation.getParent();
    // After a link that started the app nothing lies below.
    if (root?.canGoBack()) root.goBack();
    else navigation.dispatch(StackActions.replace(RootStackScreens.MAIN));
  });
}
