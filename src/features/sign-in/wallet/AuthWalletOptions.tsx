import { selectIsSocialSignIn } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { AuthWalletEmailOption } from './AuthWalletEmailOption';
import { AuthWalletThirdPartyOption } from './AuthWalletThirdPartyOption';

/** Offers the way to sign in that the shopper used before or, if it is unknown, the password. */
export function AuthWalletOptions() {
  const isSocialSignIn = useAppSelector(selectIsSocialSignIn);
  return isSocialSignIn ? <AuthWalletThirdPartyOption /> : <AuthWalletEmailOption />;
}
