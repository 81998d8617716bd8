/*
 * Takes the place of the whole cart content with a notice and a button that opens the retailer's
 * home page outside the app. It reads no state; CartContent decides when it appears.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SITE_NAME } from '@/core/config/environment';
import { ExternalLinks } from '@/core/config/externalLinks';
import { openOutside } from '@/core/links/openOutside';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/**
 * The braces drop the result of openOutside, so the press handler returns nothing.
 */
const openSite = () => {
  openOutside(ExternalLinks.quorvelHome);
};

/** Shown while the retailer has disabled the cart in the app. */
export const DisabledCartScreen = () => (
  <View style={styles.body}>
    <SectionHeader title="Cart in App Temporarily Unavailable" />
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {`Check back soon. In the meantime, please visit ${SITE_NAME} to view your cart and checkout`}
    </Text>
    <GlobalButton
      onPress={openSite}
      renderIcon={(color) => <Icons.ExternalLink color={color} />}
      title={SITE_NAME}
      variant="secondary"
    />
  </View>
);

/**
 * The body centres its content only if it can grow, which relies on the growing content container
 * of the cart's scroll view.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, justifyContent: 'center', gap: Spacing.X6, padding: Spacing.GUTTER_TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
