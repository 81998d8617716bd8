/*
 * Draws what a guest sees in the account tab. Both ways into an account come from
 * `useNavigateAuth`: the Sign In button passes the account screen's route to `signIn`, while
 * `signUpEmail` becomes the email handler of `AuthButtons`. The block for the live chat decides by
 * its own feature flag whether it appears, so this page doesn't check it.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { selectIsSigningIn } from '@/api/auth/selectors';
import { AccountStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { AuthButtons } from '@/features/sign-in/providers/AuthButtons';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { AccountAppCopyrightVersion } from './AccountAppCopyrightVersion';
import { LiveChatFullButton } from './LiveChatFullButton';

/** Explains the benefits of an account, with buttons to sign in or sign up. */
export function AccountGuestLanding() {
  const { signIn, signUpEmail } = useNavigateAuth();
  // This comes from the store, not from a press on this page, so the Sign In button is also
  // disabled if the sign-in was started elsewhere.
  const isSigningIn = useAppSelector(selectIsSigningIn);
  return (
    <ScrollView style={styles.page}>
      <View style={styles.ways}>
        <Heading style={styles.title}>Let's get started</Heading>
        <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.lines]}>
          Sign in to save your checkout info, create saved lists and track points.
        </Text>
        <GlobalButton
          disabled={isSigningIn}
          onPress={() => signIn(AccountStackScreens.ACCOUNT)}
          title="Sign In"
        />
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          Or create an account
        </Text>
        <AuthButtons onPressEmail={signUpEmail} />
        <LiveChatFullButton />
      </View>
      <AccountAppCopyrightVersion />
    </ScrollView>
  );
}

/**
 * `gap` spaces the children of `ways`, so they need no margins between them. In the intro text,
 * `lines` comes after `text` and only adds the narrower width.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.WHITE },
  ways: { gap: Spacing.X5, paddingHorizontal: Spacing.GUTTER_TEXT, paddingVertical: Spacing.X8 },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
  /** Breaks the text into two lines, one for each sentence. */
  lines: { alignSelf: 'center', maxWidth: 285 },
});
