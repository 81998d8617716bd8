import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { useIsCustomer } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { onboardingVisaSheetPromptEvent } from './events';
import { OnboardingPromptSheet } from './OnboardingPromptSheet';

/** Offers the credit card after the onboarding, if the customer hasn't linked one. */
export function ExploreOnboardingSheet() {
  const { params } = useRoute<RouteProp<{ Explore?: { showOnboardingSheet?: boolean } }>>();
  const [isWished, setIsWished] = useState(params?.showOnboardingSheet ?? false);
  const { showSheet, openSheet, closeSheet } = useSheet();
  const isCustomer = useIsCustomer();
  const hasLinkedAccount = useAppSelector(selectHasLinkedAccount);
  const isDue = isWished && isCustomer && !hasLinkedAccount;
  const [wasDue, setWasDue] = useState(false);

  // Opens the sheet when it is due. After that, only the shopper closes it.
  if (isDue !== wasDue) {
    setWasDue(isDue);
    if (isDue) openSheet();
  }

  function dismiss() {
    onboardingVisaSheetPromptEvent('dismiss');
    setIsWished(false);
  }

  if (!showSheet) return null;
  return (
    <BottomSheet
      spokenTitle="Connect your card"
      hasCloseIcon
      onClose={closeSheet}
      onDismiss={dismiss}
      renderComponent={(close) => (
        <OnboardingPromptSheet requestClose={close} setOnboardingStatus={setIsWished} />
      )}
    />
  );
}
