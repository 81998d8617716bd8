import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ThirdPartyIdentity } from '@/api/auth/api';
import { selectSessionAuthTimestamp } from '@/api/auth/selectors';
import { AuthStackScreens, RootStackScreens } from '@/core/routes';
import { getState } from '@/core/store/store';

const lastSignIn = () => selectSessionAuthTimestamp(getState()) ?? 0;

/**
 * Opens the page where a provider's sign-in is joined to an older account. Who has signed in there
 * has done what they came for.
 */
export function useMergeScreen(onSignInSuccess?: () => void) {
  const navigation = useNavigation();
  /** The last sign-in before the page was opened; none while it is not. */
  const formerSignIn = useRef<number>(undefined);

  useEffect(() =>
    navigation.addListener('focus', () => {
      const { current: former } = formerSignIn;
      formerSignIn.current = undefined;
      if (former !== undefined && lastSignIn() > former) onSignInSuccess?.();
    }),
  );
  return (authPayload: ThirdPartyIdentity) => {
    formerSignIn.current = lastSignIn();
    navigation.navigate(RootStackScreens.AUTHORIZE, {
      screen: AuthStackScreens.MERGE_ACCOUNTS,
      params: { authPayload },
    });
  };
}
