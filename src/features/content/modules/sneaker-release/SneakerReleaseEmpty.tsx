/*
 * Tells the shopper that a tab of the calendar is empty. The layout is the same for each tab, and
 * only the name of what is missing changes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { type CalendarTab, SneakerReleaseCalendarTabs } from './tabs';

/** Shown if a tab has no releases. */
export function SneakerReleaseEmpty({ title }: { title: CalendarTab }) {
  // Only the upcoming tab is tested, so any other tab gets the text about released sneakers. A
  // third tab would need its own case here.
  const missing =
    title === SneakerReleaseCalendarTabs.UPCOMING
      ? 'Upcoming Releases'
      : 'Recently Released Sneakers';
  return (
    <View style={styles.texts}>
      <Text maxFontSizeMultiplier={1.5} style={styles.title}>
        We’re Sorry
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.missing}>
        We don’t have any {missing}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={styles.later}>
        Please check back later
      </Text>
    </View>
  );
}

/**
 * Without as const, textAlign would widen to string, which the text styles below don't accept.
 */
const centered = { textAlign: 'center' } as const;

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: Spacing.X2, marginTop: Spacing.X4, padding: Spacing.X6 },
  title: { ...HeadingTextStyles.title2, ...centered, color: Colors.GRAY_700 },
  missing: { ...BodyTextStyles.large, ...centered, color: Colors.GRAY_700 },
  later: { ...BodyTextStyles.medium, ...centered, color: Colors.NEUTRAL_DARK },
});
