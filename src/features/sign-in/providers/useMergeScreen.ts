import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ThirdPartyIdentity } from '@/api/auth/api';
import { selectSessionAuthTimestamp } from '@/api/auth/selectors';
import { askedChangesAreDone } from '@/api/session/sessionOperation';
import { AuthStackScreens, RootStackScreens } from '@/core/routes';
import { getState } from '@/core/store/store';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

const lastSignIn = () => selectSessionAuthTimestamp(getState()) ?? 0;

/**
 * Opens the page where a provider's sign-in is joined to an older account. Who has signed in there
 * has done what they came for.
 */
export function useMergeScreen(onSignInSuccess: () => void = () => {}) {
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  /** The last sign-in before the page was opened; none while it is not. */
  const formerSignIn = useRef<number>(undefined);

  async function comeBack() {
    const { current: former } = formerSignIn;
    if (former === undefined) return;
    formerSignIn.current = undefined;
    // Who has closed the page early may still be on the way in.
    await askedChangesAreDone();
    if (lastSignIn() > former) whileOpen(onSignInSuccess)();
  }
  useEffect(() => navigation.addListener('focus', comeBack));

  return whileOpen((authPayload: ThirdPartyIdentity) => {
    formerSignIn.current = lastSignIn();
    navigation.navigate(RootStackScreens.AUTHORIZE, {
      screen: AuthStackScreens.MERGE_ACCOUNTS,
      params: { authPayload },
    });
  });
}
