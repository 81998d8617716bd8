import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';

export const DeveloperStyles = StyleSheet.create({
  container: { margin: Spacing.GUTTER },
  fields: { flexGrow: 1, padding: Spacing.GUTTER_TEXT },
  section: { marginVertical: Spacing.X9, marginHorizontal: Spacing.GUTTER },
  row: { marginBottom: Spacing.X3 },
  /** The last row of a group. */
  rowEnd: { marginBottom: Spacing.X6 },
  /** The last row of the screen. */
  rowLast: { marginBottom: Spacing.X12 },
  /** Its tooltip must cover the content below it. */
  rowCenter: { flexDirection: 'row', justifyContent: 'center', zIndex: 1 },
  flexRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    margin: Spacing.GUTTER_TEXT,
  },
});
