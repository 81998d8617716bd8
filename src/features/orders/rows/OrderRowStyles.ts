/*
 * Holds the styles that order rows share, from the row's frame to its picture and texts.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/**
 * Used for both width and height, so pictures are square. It is exported as a plain number for
 * layouts that have to match the picture column.
 */
export const PICTURE_WIDTH = 80;

export const OrderRowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacing.X3,
    padding: Spacing.GUTTER,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
  picture: { width: PICTURE_WIDTH, height: PICTURE_WIDTH },
  texts: { flex: 1 },
  text: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
  name: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  price: { fontFamily: FONT_FAMILY.ROBOTO.MEDIUM, color: Colors.TEXT },
  reduced: { color: Colors.BRAND_PRIMARY },
});
