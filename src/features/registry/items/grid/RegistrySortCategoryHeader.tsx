/*
 * Draws a category name as a grey band between the item rows of the grid. The capitals come from
 * the style alone, so the text itself keeps its own case, which is what the tests compare, as in
 * "Camping & Hiking".
 */
import { StyleSheet } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';

/** The heading of a category. */
export const RegistrySortCategoryHeader = ({ category }: { category: string }) => (
  <Heading style={styles.band}>{category}</Heading>
);

const styles = StyleSheet.create({
  band: {
    marginBottom: Spacing.X2,
    paddingVertical: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_300,
    backgroundColor: Colors.GRAY_100,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    fontSize: 15,
    letterSpacing: 0.5,
    color: Colors.GRAY_900,
    textTransform: 'uppercase',
  },
});
