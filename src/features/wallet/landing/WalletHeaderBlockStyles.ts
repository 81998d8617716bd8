import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/** Styles for the top of a card holder's wallet. */
export const WalletHeaderBlockStyles = StyleSheet.create({
  block: { backgroundColor: Colors.WHITE },
  small: { ...BodyTextStyles.small, fontSize: 16, fontWeight: '500' },
  balance: { ...HeadingTextStyles.title1, color: Colors.WHITE },
  points: { paddingHorizontal: Spacing.GUTTER, alignItems: 'flex-end' },
  lockedRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    paddingHorizontal: Spacing.GUTTER,
  },
});
