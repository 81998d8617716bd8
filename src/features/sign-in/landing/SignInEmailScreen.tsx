import { useNavigation } from '@react-navigation/native';
import {
  type AuthStackScreens,
  BottomTabs,
  MainStackScreens,
  RootStackScreens,
} from '@/core/routes';
import { returnTo } from '@/ui/screens/navigation';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { SignInEmailView } from '../form/SignInEmailView';
import { useSignInError } from '../form/useSignInError';

declare module '@/core/routeParams' {
  interface RouteParams {
    [AuthStackScreens.SIGN_IN_EMAIL]: {
      /** The tab to open after the sign-in. */
      onCompleteScreen?: TabName;
    };
  }
}

/** Opens a tab after the sign-in. */
export function SignInEmailScreen() {
  const { onCompleteScreen: screen = BottomTabs.ACCOUNT } =
    useParams<typeof AuthStackScreens.SIGN_IN_EMAIL>();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const openTab = whileOpen(() =>
    returnTo(navigation, RootStackScreens.MAIN, {
      screen: MainStackScreens.HOME,
      params: { screen },
    }),
  );
  return <SignInEmailView onSignInError={useSignInError()} onSignInSuccess={openTab} />;
}
