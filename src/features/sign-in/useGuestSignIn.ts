import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIsGuest } from '@/api/auth/selectors';
import type { RouteName } from '@/core/routeParams';
import { useNavigateAuth } from './useNavigateAuth';

/** Asks guests to sign in when they open a page that needs an account, but only once. */
export function useGuestSignIn(screen: RouteName, header: string): void {
  const navigation = useNavigation();
  const isGuest = useIsGuest();
  const { signIn } = useNavigateAuth();
  const askToSignIn = useEffectEvent(() => {
    // If the session is lost while the page is behind another tab, don't interrupt the shopper.
    if (navigation.isFocused()) signIn(screen, header);
  });
  useEffect(() => {
    if (isGuest) askToSignIn();
  }, [isGuest]);
}
