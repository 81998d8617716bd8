/*
 * Reads the notice for the product of the surrounding context and shows it in a highlighted box.
 * The polite live region lets Android's screen reader announce a changed text without
 * interrupting.
 */
import { StyleSheet, Text } from 'react-native';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectAttributeNotice } from '../choices/attributeNotice';

/** A message about the current choices. */
export function AttributeNoticeCallout() {
  const notice = useProductIdSelector(selectAttributeNotice);
  // Without a notice nothing is rendered, so the margins of the box don't leave a gap.
  if (!notice) return null;
  return (
    <Text accessibilityLiveRegion="polite" maxFontSizeMultiplier={1.25} style={styles.notice}>
      {notice}
    </Text>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...BodyTextStyles.medium,
    marginHorizontal: Spacing.GUTTER,
    marginTop: Spacing.GUTTER,
    padding: Spacing.X3,
    borderRadius: 8,
    backgroundColor: Colors.GRAY_50,
    color: Colors.TEXT,
    fontWeight: '700',
    textAlign: 'center',
  },
});
