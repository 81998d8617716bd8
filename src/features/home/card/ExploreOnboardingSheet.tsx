/*
 * Opens the card sheet when the route asks for it and the account has no linked card. The wish is
 * local state, while the account comes from the store and may arrive later. Dismissing the sheet
 * or choosing one of its buttons withdraws the wish.
 */
import { useState } from 'react';
import { selectAccountInfo } from '@/api/account/selectors';
import type { ExploreStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useParams } from '@/ui/screens/useParams';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { onboardingVisaSheetPromptEvent } from './events';
import { OnboardingPromptSheet } from './OnboardingPromptSheet';

declare module '@/core/routeParams' {
  interface RouteParams {
    [ExploreStackScreens.EXPLORE_LANDING]: { showOnboardingSheet?: boolean };
  }
}

/**
 * Offers the credit card after the onboarding, once the customer's account shows that none is
 * linked.
 */
export function ExploreOnboardingSheet() {
  const { showOnboardingSheet = false } = useParams<typeof ExploreStackScreens.EXPLORE_LANDING>();
  // Takes the parameter from the first render only; a later change of it has no effect here.
  const [isWished, setIsWished] = useState(showOnboardingSheet);
  const { showSheet, openSheet, closeSheet } = useSheet();
  const account = useAppSelector(selectAccountInfo);
  // A null account isn't due yet. It becomes due when an account without a linked card arrives.
  const isDue = isWished && account !== null && !account.hasLinkedAccount;
  const [wasDue, setWasDue] = useState(false);

  // Opens the sheet when it is due. After that, only the shopper closes it.
  if (isDue !== wasDue) {
    // React allows this during a render only if the condition then becomes false. Without it, the
    // component would render endlessly.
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
