/*
 * Stores that the onboarding is done, tells listeners on the event bus, and then replaces it with
 * the main screen.
 */
import { useNavigation } from '@react-navigation/native';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import { BottomTabs, ExploreStackScreens, MainStackScreens, RootStackScreens } from '@/core/routes';
import { EventBus } from '@/platform/eventBus';
import { KeyValueStore } from '@/platform/keyValueStore';
import { returnTo } from '@/ui/screens/navigation';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

/**
 * Each `screen` names a child of the navigator above it, so one navigation reaches the explore
 * page through the home screen, tab and drawer.
 */
const EXPLORE_LANDING = {
  screen: MainStackScreens.HOME,
  params: {
    screen: BottomTabs.EXPLORE,
    params: {
      screen: ExploreStackScreens.DRAWER_HOME,
      params: {
        screen: ExploreStackScreens.EXPLORE_LANDING,
        params: { showOnboardingSheet: true },
      },
    },
  },
};

/** `completeOnboarding` ends the onboarding permanently, and opens the explore tab. */
export function useCompleteOnboarding() {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();

  const completeOnboarding = whileOpen(() => {
    // The write isn't awaited. If it fails, the error is logged and the shopper still gets to the
    // main screen.
    KeyValueStore.setItem(AsyncStorageKeys.ONBOARDING_COMPLETE, 'true').catch((error) =>
      logNonFatal(error, 'completeOnboarding'),
    );
    EventBus.emit('onboarding:complete');
    returnTo(navigation, RootStackScreens.MAIN, EXPLORE_LANDING);
  });
  return { completeOnboarding };
}
