import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { ThirdPartyIdentity } from '@/api/auth/api';
import { selectIsCustomer } from '@/api/auth/selectors';
import { AuthStackScreens, RootStackScreens } from '@/core/routes';
import { getState } from '@/core/store/store';

/**
 * Opens the page where a provider's sign-in is joined to an older account. Who comes back from it
 * signed in has done what they came for.
 */
export function useMergeScreen(onSignInSuccess?: () => void) {
  const navigation = useNavigation();
  const isMerging = useRef(false);

  useEffect(() =>
    navigation.addListener('focus', () => {
      if (isMerging.current && selectIsCustomer(getState())) onSignInSuccess?.();
      isMerging.current = false;
    }),
  );
  return (authPayload: ThirdPartyIdentity) => {
    isMerging.current = true;
    navigation.navigate(RootStackScreens.AUTHORIZE, {
      screen: AuthStackScreens.MERGE_ACCOUNTS,
      params: { authPayload },
    });
  };
}
