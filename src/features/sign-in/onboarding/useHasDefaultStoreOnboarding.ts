import { useNavigation } from '@react-navigation/native';
import { OnboardingStackScreens } from '@/core/routes';
import { getState } from '@/core/store/store';
import { selectHasSelectedStoreId } from '@/features/stores/selectors';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useCompleteOnboarding } from './useCompleteOnboarding';

/**
 * `goToNextScreen` asks the shopper to choose a store, or ends the onboarding if they already have
 * one.
 */
export function useHasDefaultStoreOnboarding() {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const { completeOnboarding } = useCompleteOnboarding();

  const goToNextScreen = whileOpen(() => {
    if (selectHasSelectedStoreId(getState())) completeOnboarding();
    else navigation.navigate(OnboardingStackScreens.FIND_A_STORE_INTRO);
  });
  return { goToNextScreen };
}
