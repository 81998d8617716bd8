/*
 * Shows an underlined link that hands its URL to `openOutside` when pressed. By default it centers
 * itself and has padding around it.
 */
import { StyleSheet, Text } from 'react-native';
import { openOutside } from '@/core/links/openOutside';
import { Tappable } from '@/ui/buttons/Tappable';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface PrivacyNoticeProps {
  linkingUrl: string;
  /**
   * True drops the padding and the self-centering, for parents that do their own spacing.
   * `ICON_HIT_SLOP` then makes up for the touch area that the padding gave.
   */
  noPadding?: boolean;
}

/** Links to the privacy notice of the retailer or the card issuer. */
export const PrivacyNotice = ({ linkingUrl, noPadding = false }: PrivacyNoticeProps) => (
  <Tappable
    accessibilityLabel="Privacy Notice"
    accessibilityRole="link"
    hitSlop={noPadding ? ICON_HIT_SLOP : undefined}
    onPress={() => openOutside(linkingUrl)}
    style={!noPadding && styles.padded}
  >
    <Text maxFontSizeMultiplier={1.4} style={styles.text}>
      Privacy Notice
    </Text>
  </Tappable>
);

const styles = StyleSheet.create({
  padded: { alignSelf: 'center', padding: Spacing.GUTTER },
  text: { ...BodyTextStyles.small, textAlign: 'center', textDecorationLine: 'underline' },
});
