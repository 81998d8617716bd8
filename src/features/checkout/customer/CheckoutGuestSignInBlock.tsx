/*
 * Offers a sign-in button at the checkout. The block follows the store, so it disappears by itself
 * as soon as the shopper is signed in or the cart has a shipping address, and nothing has to be
 * passed in to hide it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { checkoutSignInEvent } from '@/features/sign-in/events';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { PillButton } from '@/ui/buttons/PillButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { CheckoutBlock } from '../blocks/CheckoutBlock';
import { selectHideCheckoutGuestSignInBlock } from './selectors';

/** Invites guests to sign in. */
export function CheckoutGuestSignInBlock() {
  const { signIn } = useNavigateAuth();
  // `useNavigateAuth` has to stay above this line, because a hook after the return would be
  // skipped whenever the block is hidden.
  if (useAppSelector(selectHideCheckoutGuestSignInBlock)) return null;
  return (
    <CheckoutBlock>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text maxFontSizeMultiplier={1.5} style={styles.question}>
            Already have an account?
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.promise}>
            Faster checkout, every time.
          </Text>
        </View>
        <PillButton
          borderColor={Colors.BRAND_PRIMARY}
          onPress={() => {
            // Comes before `signIn`, so the event doesn't depend on how signing in goes.
            checkoutSignInEvent();
            // Names the checkout as the screen that belongs to this sign-in.
            signIn(CheckoutStackScreens.CHECKOUT);
          }}
          text="Sign In"
          textColor={Colors.BRAND_PRIMARY}
        />
      </View>
    </CheckoutBlock>
  );
}

/**
 * The texts take all the width that is left, which pushes the button to the end of the row and
 * lets long texts wrap instead of squeezing it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER,
  },
  texts: { flex: 1 },
  question: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  promise: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
});
