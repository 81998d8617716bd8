/*
 * Stacks a centered message above ClearFiltersButton, which renders nothing when no filter has
 * changed and no search is running, so the message can also stand alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { ClearFiltersButton } from './ClearFiltersButton';

/** Shown if no products match the filters. */
export const AlgoliaFilterSectionEmpty = () => (
  <View style={styles.block}>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      No results for current filters found
    </Text>
    <ClearFiltersButton />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: Spacing.X5, padding: Spacing.GUTTER_TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
});
