import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ThirdPartyIdentity } from '@/api/auth/api';
import { requestedChangesAreSettled } from '@/api/session/sessionOperation';
import { AuthStackScreens, RootStackScreens } from '@/core/routes';
import { getState } from '@/core/store/store';
import { selectSessionAuthTimestamp } from '@/features/wallet/session/selectors';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

const lastSignIn = () => selectSessionAuthTimestamp(getState()) ?? 0;

/**
 * Returns a function that opens the page to merge a provider's account with an existing one.
 * `onSignInSuccess` is called if the shopper has signed in there.
 */
export function useMergeScreen(onSignInSuccess: () => void = () => {}) {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  /** The time of the last sign-in before the page was opened. Undefined while it is closed. */
  const formerSignIn = useRef<number>(undefined);

  async function comeBack() {
    const { current: former } = formerSignIn;
    if (former === undefined) return;
    formerSignIn.current = undefined;
    // The shopper may have closed the page while the sign-in was still in flight.
    await requestedChangesAreSettled();
    if (lastSignIn() > former) whileOpen(onSignInSuccess)();
  }
  useEffect(() => navigation.addListener('focus', comeBack));

  function openMergeScreen(authPayload: ThirdPartyIdentity) {
    formerSignIn.current = lastSignIn();
    navigation.navigate(RootStackScreens.AUTHORIZE, {
      screen: AuthStackScreens.MERGE_ACCOUNTS,
      params: { authPayload },
    });
  }
  return (identity: ThirdPartyIdentity) => whileOpen(openMergeScreen)(identity);
}
