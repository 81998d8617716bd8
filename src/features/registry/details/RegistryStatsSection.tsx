/*
 * Shows up to three figures for the owner in equal columns. The numbers come from
 * selectValidRegistryDetails, and selectHidesPurchases decides whether the purchased count may
 * appear.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { selectHidesPurchases, selectValidRegistryDetails } from './selectors';

/** The number of items and purchases, and the days until the event. */
export function RegistryStatsSection({ registryId }: { registryId: string }) {
  const details = useParametricSelector(selectValidRegistryDetails, registryId);
  const isSurprise = useParametricSelector(selectHidesPurchases, registryId);
  // daysUntilEvent is null without a usable date, and its column is then dropped. Otherwise it is
  // an object, so 0 days still shows. Its days never go below zero: a count of -3 is shown as 0.
  const { totalItems, purchasedItems, daysUntilEvent } = details;
  return (
    <View style={styles.row}>
      <StatItem label="Items in Registry" value={totalItems} />
      {!isSurprise && <StatItem label="Purchased" value={purchasedItems} />}
      {daysUntilEvent && <StatItem label="Days Until Event" value={daysUntilEvent.days} />}
    </View>
  );
}

/**
 * The value comes directly before its label, and the tests find a figure as the label's previous
 * sibling. Each item takes an equal share of the row, whether two or three are present.
 */
const StatItem = ({ value, label }: { value: number; label: string }) => (
  <View style={styles.item}>
    <Text maxFontSizeMultiplier={1.5} style={styles.value}>
      {value}
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.label}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: Spacing.X2,
    paddingVertical: Spacing.X4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
  },
  item: { flex: 1, alignItems: 'center' },
  value: { ...HeadingTextStyles.title2, color: Colors.TEXT },
  label: { ...BodyTextStyles.extraSmall, color: Colors.GRAY_700, textAlign: 'center' },
});
