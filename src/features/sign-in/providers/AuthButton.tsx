/*
 * Draws a bordered button whose label, logo and colors come from a table, looked up by the
 * provider's name. It holds no state: the parent decides when it's disabled or pending. The logo
 * stands on the left, and the label and the loading indicator share the space beside it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { own } from '@/core/records/own';
import { DEFAULT_BUTTON_HEIGHT } from '@/ui/buttons/GlobalButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { FacebookLogo } from './FacebookLogo';

interface Look {
  label: string;
  logo?: ReactNode;
  /** The color of the label and border. */
  color?: string;
  /**
   * Gives a black background and a white label. The border still follows `color`.
   */
  isDark?: boolean;
}

const FACEBOOK_BLUE = '#1877F2';

const LOOKS: Record<string, Look> = {
  apple: { label: 'Continue with Apple', logo: <Icons.AppleLogo /> },
  google: { label: 'Continue with Google', logo: <Icons.GoogleLogo /> },
  email: {
    label: 'Sign up with Email',
    logo: <Icons.Mail color={Colors.WHITE} />,
    isDark: true,
  },
  facebook: {
    label: 'Continue with Facebook',
    logo: <FacebookLogo color={FACEBOOK_BLUE} />,
    color: FACEBOOK_BLUE,
  },
};
/**
 * Has no logo or colors, so the defaults apply: a black label and border on white.
 */
const OTHER: Look = { label: 'Sign Up' };

interface AuthButtonProps {
  /** "apple", "google", "email" or "facebook". Others get a default style. */
  provider: string;
  disabled?: boolean;
  /**
   * Only shows the loading indicator next to the label. It doesn't block presses, so parents must
   * set `disabled` too.
   */
  isPending?: boolean;
  onPress: () => void;
}

/** A button to sign in with a provider, with its logo. */
export function AuthButton({
  provider,
  disabled = false,
  isPending = false,
  onPress,
}: AuthButtonProps) {
  // `own` keeps inherited names out. A plain `LOOKS['toString']` would find the function of
  // `Object.prototype`, and `??` would never reach the default.
  const look = own(LOOKS, provider) ?? OTHER;
  const { label, logo, color: border = Colors.BLACK, isDark = false } = look;
  // The indicator uses the label's color too. Facebook gets a blue border and label, Apple gets
  // black for both, and email gets a black border with a white label, as black wouldn't be visible
  // on its dark background.
  const color = isDark ? Colors.WHITE : border;
  return (
    <Tappable
      accessibilityLabel={label}
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.button,
        { borderColor: border },
        isDark && styles.dark,
        disabled && styles.disabled,
      ]}
    >
      {logo}
      <View style={styles.middle}>
        <Text maxFontSizeMultiplier={1.75} style={[styles.label, { color }]}>
          {label}
        </Text>
        {isPending && <LoadingIndicator color={color} />}
      </View>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    minHeight: DEFAULT_BUTTON_HEIGHT,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X2,
    borderRadius: 4,
    borderWidth: 1,
    backgroundColor: Colors.WHITE,
  },
  dark: { backgroundColor: Colors.BLACK },
  disabled: { opacity: 0.5 },
  // Balances the logo and gap on the left, so that the label is centered.
  middle: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X2,
    marginRight: Spacing.X8,
  },
  label: { ...BodyTextStyles.medium, flexShrink: 1, fontWeight: '500', textAlign: 'center' },
});
