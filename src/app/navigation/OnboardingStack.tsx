import { type RouteProp, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { OnboardingStackScreens } from '@/core/routes';
import { FindAStoreIntroScreen } from '@/features/sign-in/onboarding/FindAStoreIntroScreen';
import { OnboardingLandingScreen } from '@/features/sign-in/onboarding/OnboardingLandingScreen';
import type { AuthStatus } from '../startup/useOnboardingComplete';
import { later } from './later';

const Stack = createStackNavigator();

const withoutHeader = { headerShown: false };

/** The first run: welcome, then a store when none is chosen yet. */
export function OnboardingStack() {
  const { params } = useRoute<RouteProp<{ Onboarding: { authStatus?: AuthStatus } }>>();
  const hasSession = params?.authStatus === 'authenticated';
  return (
    <Stack.Navigator
      initialRouteName={
        hasSession
          ? OnboardingStackScreens.FIND_A_STORE_INTRO
          : OnboardingStackScreens.ONBOARDING_LANDING
      }
    >
      <Stack.Screen
        component={OnboardingLandingScreen}
        name={OnboardingStackScreens.ONBOARDING_LANDING}
        options={withoutHeader}
      />
      <Stack.Screen
        component={later('OnboardingSignInScreen')}
        name={OnboardingStackScreens.SIGN_IN}
      />
      <Stack.Screen
        component={later('OnboardingSignInEmailScreen')}
        name={OnboardingStackScreens.SIGN_IN_EMAIL}
      />
      <Stack.Screen
        component={later('OnboardingSignUpScreen')}
        name={OnboardingStackScreens.SIGN_UP}
      />
      <Stack.Screen
        component={later('OnboardingSignUpEmailScreen')}
        name={OnboardingStackScreens.SIGN_UP_EMAIL}
      />
      <Stack.Screen
        component={later('OnboardingFindAStoreScreen')}
        name={OnboardingStackScreens.FIND_A_STORE}
        options={withoutHeader}
      />
      <Stack.Screen
        component={FindAStoreIntroScreen}
        name={OnboardingStackScreens.FIND_A_STORE_INTRO}
        options={{ ...withoutHeader, gestureEnabled: false }}
      />
      <Stack.Screen
        component={later('AllowNotificationsScreen')}
        name={OnboardingStackScreens.ALLOW_NOTIFICATIONS}
        options={withoutHeader}
      />
    </Stack.Navigator>
  );
}
