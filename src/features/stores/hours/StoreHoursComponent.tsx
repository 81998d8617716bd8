/*
 * Shows a store's hours as text if a feature flag is on, and otherwise a sentence with a link to
 * the website. Both variants cap the enlargement of their text at 1.5 times.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EnvironmentConfig, SITE_NAME } from '@/core/config/environment';
import { openLink } from '@/core/links/LinkOpener';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useStoreHours } from './useStoreHours';

/** Today's opening hours of a store, or a link to them. */
export function StoreHoursComponent({ storeId }: { storeId: string }) {
  const hasHours = useFeatureFlag('storeHoursEnabled');
  // Called before the flag is checked, because a hook can't be called conditionally.
  const hours = useStoreHours(storeId);
  if (hasHours) {
    return (
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {hours}
      </Text>
    );
  }
  // The sentence is split around a button, so the row wraps on narrow screens, and its column gap
  // stands in for the spaces between the parts.
  return (
    <View style={styles.line}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        Please see
      </Text>
      <TextButton
        onPress={() => openLink(EnvironmentConfig.QUORVEL_SITE_URL)}
        size="small"
        title={SITE_NAME}
      />
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        for store hours
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.X1 },
  // Reserves space until the hours have loaded.
  text: {
    ...BodyTextStyles.small,
    minHeight: BodyTextStyles.small.lineHeight,
    color: Colors.GRAY_700,
  },
});
