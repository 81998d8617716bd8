import { selectIsEmailSignIn, selectIsSocialSignIn } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { AuthWalletEmailOption } from './AuthWalletEmailOption';
import { AuthWalletThirdPartyOption } from './AuthWalletThirdPartyOption';

/** Shows the same way to sign in that the shopper used before. */
export function AuthWalletOptions() {
  const isEmailSignIn = useAppSelector(selectIsEmailSignIn);
  const isSocialSignIn = useAppSelector(selectIsSocialSignIn);
  if (isEmailSignIn) return <AuthWalletEmailOption />;
  return isSocialSignIn && <AuthWalletThirdPartyOption />;
}
