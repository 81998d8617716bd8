import { selectIsEmailSignIn, selectIsSocialSignIn } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { AuthWalletEmailOption } from './AuthWalletEmailOption';
import { AuthWalletThirdPartyOption } from './AuthWalletThirdPartyOption';

/** The way the shopper signed in before. */
export function AuthWalletOptions() {
  const isEmailSignIn = useAppSelector(selectIsEmailSignIn);
  const isSocialSignIn = useAppSelector(selectIsSocialSignIn);
  if (isEmailSignIn) return <AuthWalletEmailOption />;
  return isSocialSignIn && <AuthWalletThirdPartyOption />;
}
