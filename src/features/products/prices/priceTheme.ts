import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';

export const PriceSummaryStyles = {
  /** For cards, which have little space. */
  CARD: 'card',
  DETAIL: 'detail',
} as const;
export type PriceSummaryStyles = (typeof PriceSummaryStyles)[keyof typeof PriceSummaryStyles];

const price = { fontFamily: FONT_FAMILY.OSWALD.SEMI_BOLD, color: Colors.TEXT };

/** The text style of the price in each theme. */
export const priceTexts = StyleSheet.create({
  card: { ...price, fontSize: 16, lineHeight: 22 },
  detail: { ...price, fontSize: 20, lineHeight: 28 },
});

const wrapping = { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.X2 } as const;

export const priceLayouts = StyleSheet.create({
  // A tag below the price would move the price up, out of line with the neighboring cards.
  card: { ...wrapping, alignItems: 'flex-end' },
  detail: { ...wrapping, alignItems: 'center' },
});

export const priceStyles = StyleSheet.create({
  /** The current price next to the price that it replaces. */
  pair: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 6,
    maxWidth: '100%',
  },
  lines: { maxWidth: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  reduced: { color: Colors.BRAND_PRIMARY },
  subtle: { color: Colors.TEXT_SUBTLE },
  freeAdmission: { ...HeadingTextStyles.title4, color: Colors.BRAND_PRIMARY },
  notice: { ...HeadingTextStyles.title4, color: Colors.TEXT_SUBTLE },
  cardTag: { ...BodyTextStyles.small, color: Colors.TEXT },
  pill: {
    paddingHorizontal: Spacing.X2,
    borderRadius: 12,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  pillText: { ...BodyTextStyles.small, color: Colors.WHITE },
});
