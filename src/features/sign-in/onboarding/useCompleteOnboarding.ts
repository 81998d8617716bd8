import { useNavigation } from '@react-navigation/native';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { logNonFatal } from '@/core/reports/crashLogger';
import {
  BottomTabs,
  ExploreStackScreens,
  MainStackScreens,
  OnboardingStackScreens,
  RootStackScreens,
} from '@/core/routes';
import { getState } from '@/core/store/store';
import { EventBus } from '@/platform/eventBus';
import { KeyValueStore } from '@/platform/keyValueStore';
import { returnTo } from '@/ui/screens/ways';

/** Stores that onboarding is done and opens the explore tab. */
export function useCompleteOnboarding() {
  const navigation = useNavigation();

  const completeOnboarding = () => {
    KeyValueStore.setItem(AsyncStorageKeys.ONBOARDING_COMPLETE, 'true').catch((error) =>
      logNonFatal(error, 'completeOnboarding'),
    );
    EventBus.emit('onboarding:complete');
    returnTo(navigation, RootStackScreens.MAIN, {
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
    });
  };
  return { completeOnboarding };
}

/** The step after a sign-in or a skip: done, unless a store is still to be chosen. */
export function useHasDefaultStoreOnboarding() {
  const navigation = useNavigation();
  const { completeOnboarding } = useCompleteOnboarding();

  const goToNextScreen = () => {
    if (getState().stores.selectedStoreId) completeOnboarding();
    else navigation.navigate(OnboardingStackScreens.FIND_A_STORE_INTRO);
  };
  return { goToNextScreen };
}
