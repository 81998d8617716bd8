import type { Nested } from '@/core/routeParams';
import { MainStackScreens, type RootStackScreens } from '@/core/routes';
import { useParams } from '@/ui/screens/useParams';
import { type OnboardingStatus, useOnboardingComplete } from '../startup/useOnboardingComplete';
import { OnboardingStack } from './OnboardingStack';
import { PageStack, type StackRoute } from './pages';
import { TabsStack } from './TabsStack';

declare module '@/core/routeParams' {
  interface RouteParams {
    [RootStackScreens.MAIN]: Nested<typeof MainStackScreens> & {
      /** Whether the onboarding was complete when the app started. */
      onboardingStatus?: OnboardingStatus;
    };
  }
}

/** The tabs. A new shopper first sees the onboarding flow, and can't go back to it afterwards. */
export function MainStack() {
  const atStart = useParams<typeof RootStackScreens.MAIN>();
  const { authStatus, onboardingStatus } = useOnboardingComplete();
  const isNew = atStart.onboardingStatus === 'incomplete' && onboardingStatus !== 'complete';

  const tabs: StackRoute = {
    name: MainStackScreens.HOME,
    component: TabsStack,
    belongsTo: 'everyone',
  };
  const onboarding: StackRoute = {
    name: MainStackScreens.ONBOARDING,
    component: OnboardingStack,
    belongsTo: 'everyone',
    initialParams: { authStatus },
  };

  return (
    <PageStack
      initialRouteName={isNew ? MainStackScreens.ONBOARDING : MainStackScreens.HOME}
      routes={isNew ? [tabs, onboarding] : [tabs]}
      screenOptions={{ headerShown: false }}
    />
  );
}
