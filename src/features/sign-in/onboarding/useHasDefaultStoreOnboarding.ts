import { useNavigation } from '@react-navigation/native';
import { OnboardingStackScreens } from '@/core/routes';
import { getState } from '@/core/store/store';
import { selectHasSelectedStoreId } from '@/features/stores/data/selectors';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useCompleteOnboarding } from './useCompleteOnboarding';

/**
 * Returns a function that opens the next step. The onboarding ends if the shopper already has a
 * store.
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
