/*
 * Builds the page that stands between a signed-in customer and the wallet. It tells the customer
 * which method and which email address belong to the current session, then leaves the signing in
 * to AuthWalletOptions. A customer without a session gets SignInAgainPage instead.
 */
import { StyleSheet, Text, View } from 'react-native';
import { selectUserPayloadInfo } from '@/api/account/selectors';
import {
  selectAuthProvider,
  selectIsEmailSignIn,
  selectIsSocialSignIn,
  useIsSignedOut,
} from '@/api/auth/selectors';
import { ExternalLinks } from '@/core/config/externalLinks';
import { useAppSelector } from '@/core/store/hooks';
import { capitalizeFirstLetter } from '@/core/text/capitalize';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { SignInPage } from '../form/SignInPage';
import { PrivacyNotice } from '../notices/PrivacyNotice';
import { SignInAgainPage } from '../SignInAgainPage';
import { AuthWalletOptions } from './AuthWalletOptions';

/** Asks customers with enhanced security to sign in again before the wallet opens. */
export function AuthWalletScreen() {
  const isEmailSignIn = useAppSelector(selectIsEmailSignIn);
  const isSocialSignIn = useAppSelector(selectIsSocialSignIn);
  // The provider is shown only when the social flag is set and the email flag isn't. The fallback
  // '' keeps the argument of capitalizeFirstLetter a string when the store holds none.
  const provider = useAppSelector(selectAuthProvider) ?? '';
  const { emailAddress } = useAppSelector(selectUserPayloadInfo);
  // This return has to stay below the selectors. React needs the same hooks in the same order on
  // each render, and a customer can become signed out while the page is mounted.
  if (useIsSignedOut()) return <SignInAgainPage />;
  return (
    <SignInPage title="Sign In To Wallet">
      <View style={styles.texts}>
        {(isEmailSignIn || isSocialSignIn) && (
          <Fact
            label="We've detected you are logged in with:"
            value={isEmailSignIn ? 'Email' : capitalizeFirstLetter(provider)}
          />
        )}
        <Fact label="Using the account associated with:" value={emailAddress ?? ''} />
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          Please use the account associated with this email when signing into your wallet.
        </Text>
      </View>
      <AuthWalletOptions />
      <PrivacyNotice linkingUrl={ExternalLinks.quorvelPrivacyPolicy} />
    </SignInPage>
  );
}

/**
 * The space after the label is inside a template string because JSX drops whitespace at a line
 * break; without it, label and value would touch. The inner Text inherits the outer style and
 * changes only the font.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <Text maxFontSizeMultiplier={1.5} style={styles.text}>
    {`${label} `}
    <Text style={styles.bold}>{value}</Text>
  </Text>
);

const styles = StyleSheet.create({
  texts: { gap: Spacing.X3 },
  text: BodyTextStyles.medium,
  bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
