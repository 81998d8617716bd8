import { useAppSelector } from '@/core/store/hooks';
import { selectStoreIds } from '@/features/stores/selectors';
import { SkipButton } from './SkipButton';
import { useCompleteOnboarding } from './useCompleteOnboarding';

/** Lets shoppers skip choosing a store if the list failed to load. */
export function SkipWithoutStores() {
  const { completeOnboarding } = useCompleteOnboarding();
  const hasStores = useAppSelector(selectStoreIds).length > 0;
  return !hasStores && <SkipButton onPress={completeOnboarding} />;
}
