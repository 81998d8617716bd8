import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { BottomTabs, MainStackScreens, RootStackScreens } from '@/core/routes';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { returnTo } from '@/ui/screens/ways';
import { SignInEmailView } from '../form/SignInEmailView';
import { useSignInError } from '../form/useSignInError';

interface SignInEmailParams {
  /** The tab to open after the sign-in. */
  onCompleteScreen?: string;
}

/** Opens a tab after the sign-in. */
export function SignInEmailScreen() {
  const { params } = useRoute<RouteProp<Record<string, SignInEmailParams | undefined>>>();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const screen = params?.onCompleteScreen ?? BottomTabs.ACCOUNT;
  const openTab = whileOpen(() =>
    returnTo(navigation, RootStackScreens.MAIN, {
      screen: MainStackScreens.HOME,
      params: { screen },
    }),
  );
  return <SignInEmailView onSignInError={useSignInError()} onSignInSuccess={openTab} />;
}
