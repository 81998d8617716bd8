/*
 * Embeds the store search in the onboarding, which ends when the search calls `onPressComplete`,
 * or through the skip button while no stores are loaded.
 */
import { FindAStoreView } from '@/features/stores/find/FindAStoreView';
import { SkipWithoutStores } from './SkipWithoutStores';
import { useCompleteOnboarding } from './useCompleteOnboarding';

export function OnboardingFindAStoreScreen() {
  const { completeOnboarding } = useCompleteOnboarding();
  return (
    <>
      <FindAStoreView
        isFullScreen
        onPressComplete={completeOnboarding}
        params={{ isChangeMyStore: true }}
      />
      <SkipWithoutStores />
    </>
  );
}
