import { useAppSelector } from '@/core/store/hooks';
import { selectStoreIds } from '@/features/stores/data/selectors';
import { SkipButton } from './SkipButton';
import { useCompleteOnboarding } from './useCompleteOnboarding';

/** Nobody can choose from a list that doesn't come: without a connection the store can wait. */
export function SkipWithoutStores() {
  const { completeOnboarding } = useCompleteOnboarding();
  const hasStores = useAppSelector(selectStoreIds).length > 0;
  return !hasStores && <SkipButton onPress={completeOnboarding} />;
}
