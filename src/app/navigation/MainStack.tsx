import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { MainStackScreens } from '@/core/routes';
import { SecondTapGuard } from '@/ui/screens/SecondTapGuard';
import { type OnboardingStatus, useOnboardingComplete } from '../startup/useOnboardingComplete';
import { OnboardingStack } from './OnboardingStack';
import { TabsStack } from './TabsStack';

const Stack = createStackNavigator();

/** The tabs, or first the onboarding flow. Once that has ended, no way back leads into it. */
export function MainStack() {
  const atStart = useRoute<RouteProp<{ Main: { onboardingStatus: OnboardingStatus } }>>().params;
  const { authStatus, onboardingStatus } = useOnboardingComplete();
  const isFocused = useIsFocused();
  if (atStart.onboardingStatus === 'unknown') return null;
  const isNew = atStart.onboardingStatus === 'incomplete' && onboardingStatus !== 'complete';

  return (
    <>
      <Stack.Navigator
        initialRouteName={isNew ? MainStackScreens.ONBOARDING : MainStackScreens.HOME}
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen component={TabsStack} name={MainStackScreens.HOME} />
        {isNew && (
          <Stack.Screen
            component={OnboardingStack}
            initialParams={{ authStatus }}
            name={MainStackScreens.ONBOARDING}
          />
        )}
      </Stack.Navigator>
      <SecondTapGuard shown={isFocused} />
    </>
  );
}
