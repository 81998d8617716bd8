import { type RouteProp, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { MainStackScreens } from '@/core/routes';

import { type OnboardingStatus, useOnboardingComplete } from '../startup/useOnboardingComplete';
import { OnboardingStack } from './OnboardingStack';
import { TabsStack } from './TabsStack';

const Stack = createStackNavigator();

/** The tabs, or first the onboarding flow. */
export function MainStack() {
  const { params } = useRoute<RouteProp<{ Main: { onboardingStatus: OnboardingStatus } }>>();
  const { authStatus } = useOnboardingComplete();
  if (params.onboardingStatus === 'unknown') return null;
  const isNew = params.onboardingStatus === 'incomplete';

  return (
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
  );
}
