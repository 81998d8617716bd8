/*
 * Chooses which sign-in controls the wallet page shows, from two flags in the store. One known
 * method gives just its own control; with neither flag set, both are drawn with a divider between
 * them.
 */
import { StyleSheet, Text } from 'react-native';
import { selectIsEmailSignIn, selectIsSocialSignIn } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { BodyTextStyles } from '@/ui/theme/type';
import { AuthWalletEmailOption } from './AuthWalletEmailOption';
import { AuthWalletThirdPartyOption } from './AuthWalletThirdPartyOption';

/** Offers the way to sign in that the shopper used before or, if it is unknown, both ways. */
export function AuthWalletOptions() {
  const isEmailSignIn = useAppSelector(selectIsEmailSignIn);
  const isSocialSignIn = useAppSelector(selectIsSocialSignIn);
  // Email is tested first, so it wins if both flags are set. AuthWalletScreen names the method in
  // the same order, which keeps its text in step with the control shown here.
  if (isEmailSignIn) return <AuthWalletEmailOption />;
  if (isSocialSignIn) return <AuthWalletThirdPartyOption />;
  return (
    <>
      <AuthWalletEmailOption />
      <Text maxFontSizeMultiplier={1.5} style={styles.divider}>
        Or sign in with
      </Text>
      <AuthWalletThirdPartyOption />
    </>
  );
}

const styles = StyleSheet.create({
  divider: { ...BodyTextStyles.medium, textAlign: 'center' },
});
