/*
 * Centred text styles shared by the search components; `line` is a separate object so that
 * `strong` can extend it.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

const line = { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' } as const;

export const SearchTexts = StyleSheet.create({
  line,
  strong: { ...line, fontFamily: FONT_FAMILY.ROBOTO.MEDIUM },
});
