import { StyleSheet, Text, View } from 'react-native';
import { EnvironmentConfig, SITE_NAME } from '@/core/config/environment';
import { openLink } from '@/core/links/LinkOpener';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectSelectedStoreHoursString } from './selectors';

/** When the shopper's store is open today, or where to read it. */
export function StoreHoursComponent() {
  const hasHours = useFeatureFlag('storeHoursEnabled');
  const hours = useAppSelector(selectSelectedStoreHoursString);
  if (hasHours) {
    return (
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {hours}
      </Text>
    );
  }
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
  text: { ...BodyTextStyles.small, color: Colors.NEUTRAL_DARK },
});
