import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIsGuest } from '@/api/auth/selectors';
import { useNavigateAuth } from './useNavigateAuth';

/** For a page that only customers have something on: a guest is asked to sign in once. */
export function useGuestSignIn(screen: string, header: string): void {
  const navigation = useNavigation();
  const isGuest = useIsGuest();
  const { signIn } = useNavigateAuth();
  const askToSignIn = useEffectEvent(() => {
    // It may lie behind another tab when the session is lost.
    if (navigation.isFocused()) signIn(screen, header);
  });
  useEffect(() => {
    if (isGuest) askToSignIn();
  }, [isGuest]);
}
