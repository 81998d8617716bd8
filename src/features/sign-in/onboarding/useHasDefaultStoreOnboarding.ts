import { useNavigation } from '@react-navigation/native';
import { OnboardingStackScreens } from '@/core/routes';
import { getState } from '@/core/store/store';
import { selectHasSelectedStoreId } from '@/features/stores/data/selectors';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { useCompleteOnboarding } from './useCompleteOnboarding';

/** The step after a sign-in, a sign-up or a skip: done, unless a store is still to be chosen. */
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
