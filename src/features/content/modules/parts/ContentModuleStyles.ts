import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';

/**
 * The default styles for texts in modules. Their color and size can be changed in the content
 * service.
 */
export const ContentModuleStyles = StyleSheet.create({
  headline: {
    fontFamily: FONT_FAMILY.OSWALD.BOLD,
    fontSize: 36,
    lineHeight: 42,
    letterSpacing: -0.9,
    textTransform: 'uppercase',
  },
  headlineSm: {
    fontFamily: FONT_FAMILY.OSWALD.BOLD,
    fontSize: 24,
    lineHeight: 28,
    letterSpacing: -0.9,
    textTransform: 'uppercase',
  },
  subheading: {
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    fontSize: 14,
    lineHeight: 21,
    textTransform: 'uppercase',
  },
  bodyCopyContainer: { marginVertical: Spacing.X2 },
});
