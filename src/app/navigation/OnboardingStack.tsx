import type { StackNavigationOptions } from '@react-navigation/stack';
import type { Nested } from '@/core/routeParams';
import { type MainStackScreens, OnboardingStackScreens } from '@/core/routes';
import { FindAStoreIntroScreen } from '@/features/sign-in/onboarding/FindAStoreIntroScreen';
import { OnboardingLandingScreen } from '@/features/sign-in/onboarding/OnboardingLandingScreen';
import { useParams } from '@/ui/screens/useParams';
import type { AuthStatus } from '../startup/useOnboardingComplete';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const withoutHeader: StackNavigationOptions = { headerShown: false };

const ONBOARDING_ROUTES: StackRoute[] = [
  {
    name: OnboardingStackScreens.ONBOARDING_LANDING,
    component: OnboardingLandingScreen,
    belongsTo: 'everyone',
    options: withoutHeader,
  },
  {
    name: OnboardingStackScreens.SIGN_IN,
    component: lazyScreen('OnboardingSignInScreen'),
    belongsTo: 'everyone',
  },
  {
    name: OnboardingStackScreens.SIGN_IN_EMAIL,
    component: lazyScreen('OnboardingSignInEmailScreen'),
    belongsTo: 'everyone',
  },
  {
    name: OnboardingStackScreens.SIGN_UP,
    component: lazyScreen('OnboardingSignUpScreen'),
    belongsTo: 'everyone',
  },
  {
    name: OnboardingStackScreens.SIGN_UP_EMAIL,
    component: lazyScreen('OnboardingSignUpEmailScreen'),
    belongsTo: 'everyone',
  },
  {
    name: OnboardingStackScreens.FIND_A_STORE,
    component: lazyScreen('OnboardingFindAStoreScreen'),
    belongsTo: 'everyone',
    options: withoutHeader,
  },
  {
    name: OnboardingStackScreens.FIND_A_STORE_INTRO,
    component: FindAStoreIntroScreen,
    belongsTo: 'everyone',
    options: { ...withoutHeader, gestureEnabled: false },
  },
  {
    name: OnboardingStackScreens.ALLOW_NOTIFICATIONS,
    component: lazyScreen('AllowNotificationsScreen'),
    belongsTo: 'everyone',
    options: withoutHeader,
  },
];

declare module '@/core/routeParams' {
  interface RouteParams {
    [MainStackScreens.ONBOARDING]: Nested<typeof OnboardingStackScreens> & {
      authStatus?: AuthStatus;
    };
  }
}

/** The onboarding flow: a welcome page, then the choice of a store if none is selected. */
export function OnboardingStack() {
  const { authStatus } = useParams<typeof MainStackScreens.ONBOARDING>();
  const hasSession = authStatus === 'authenticated';
  return (
    <PageStack
      initialRouteName={
        hasSession
          ? OnboardingStackScreens.FIND_A_STORE_INTRO
          : OnboardingStackScreens.ONBOARDING_LANDING
      }
      routes={ONBOARDING_ROUTES}
    />
  );
}
