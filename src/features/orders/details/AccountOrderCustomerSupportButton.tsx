/*
 * Shows a short invitation to ask about an order, with a button that opens the customer support
 * page outside the app. It takes no props and keeps no state, so it looks the same for every
 * order.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openOutside } from '@/core/links/openOutside';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/**
 * Both texts grow with the phone's font setting, but to 1.5 times their size at most. At a setting
 * of 2, a 16-point text would be drawn at 24 points instead of 32.
 */
export const AccountOrderCustomerSupportButton = () => (
  <View style={styles.block}>
    <Text maxFontSizeMultiplier={1.5} style={styles.question}>
      Questions about your order?
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      We're here to help.
    </Text>
    <GlobalButton
      backgroundColorOverride={Colors.TRANSPARENT}
      borderColor={Colors.GRAY_700}
      onPress={() => openOutside(ExternalLinks.quorvelCustomerSupport)}
      textColorOverride={Colors.GRAY_700}
      title="Customer Support"
      variant="secondary"
    />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: Spacing.X2, marginHorizontal: Spacing.GUTTER, paddingVertical: Spacing.X6 },
  question: {
    ...BodyTextStyles.medium,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    textAlign: 'center',
  },
  text: { ...BodyTextStyles.small, textAlign: 'center' },
});
