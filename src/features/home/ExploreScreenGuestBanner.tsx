/*
 * Shows a banner that starts the sign-in when tapped, and renders nothing unless the shopper is
 * signed out. The window width and the line limit only shape the two texts.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { AccountStackScreens } from '@/core/routes';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/**
 * Invites guests to sign in. It appears before the session is ready, so that it doesn't move the
 * content later.
 */
export function ExploreScreenGuestBanner() {
  const { signIn } = useNavigateAuth();
  // The texts may take 80% of the window, such as 312 of 390 points, which leaves room for the
  // chevron. The hook renders again when the window changes its size.
  const { width } = useWindowDimensions();
  const lines = useLineLimit();
  // Has to stay below the other hooks. React needs the same hooks in each render, and an earlier
  // return would skip some of them when the shopper signs in or out.
  if (!useIsSignedOut()) return null;
  return (
    <Tappable
      accessibilityLabel="Explore Screen Guest Login button"
      accessibilityRole="button"
      onPress={() => signIn(AccountStackScreens.ACCOUNT)}
      style={styles.banner}
    >
      <View style={{ maxWidth: width * 0.8 }}>
        <Text maxFontSizeMultiplier={1.25} numberOfLines={lines} style={styles.title}>
          Sign in or create an account
        </Text>
        <Text maxFontSizeMultiplier={1.25} numberOfLines={lines} style={styles.text}>
          Discover brands, styles, and more just for you
        </Text>
      </View>
      <Icons.Chevron color={Colors.GRAY_700} direction="right" />
    </Tappable>
  );
}

/**
 * In `title`, the font size has to come after the spread, or the heading style could replace it.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X3,
    backgroundColor: Colors.GRAY_50,
  },
  title: { ...HeadingTextStyles.title4, fontSize: 14, color: Colors.TEXT },
  text: { ...BodyTextStyles.extraSmall, color: Colors.GRAY_700 },
});
