import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';

export const DeveloperStyles = StyleSheet.create({
  container: { margin: Spacing.GUTTER },
  fields: { flexGrow: 1, padding: Spacing.GUTTER_TEXT },
  section: { marginVertical: Spacing.X9, marginHorizontal: Spacing.GUTTER },
  row: { marginBottom: Spacing.X3 },
  /** Ends a group of rows. */
  rowEnd: { marginBottom: Spacing.X6 },
  /** Ends the screen. */
  rowLast: { marginBottom: Spacing.X12 },
  /** Lies over what follows, as its tooltip does. */
  rowCenter: { flexDirection: 'row', justifyContent: 'center', zIndex: 1 },
  flexRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    margin: Spacing.GUTTER_TEXT,
  },
});
