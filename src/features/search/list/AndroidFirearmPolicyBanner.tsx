import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectIsShootingCategory } from '../categories/selectors';
import { selectFirearmPolicyBannerText } from '../state/restrictedProducts';
import { selectAlgoliaSearchQuery } from '../state/selectors';
import { matchesSensitiveTerms } from './sensitiveTerms';

/** Says why a list of firearms has gaps. Once closed, it stays closed for this list. */
export function AndroidFirearmPolicyBanner({ category }: { category?: string }) {
  const text = useAppSelector(selectFirearmPolicyBannerText);
  const query = useAppSelector(selectAlgoliaSearchQuery);
  const isShootingCategory = useParametricSelector(selectIsShootingCategory, category);
  const [isOpen, setIsOpen] = useState(true);

  if (!text || !isOpen) return null;
  if (!isShootingCategory && !(query && matchesSensitiveTerms(query))) return null;
  return (
    <View style={styles.banner}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {text}
      </Text>
      <Pressable
        accessibilityLabel="Close"
        hitSlop={ICON_HIT_SLOP}
        onPress={() => setIsOpen(false)}
        role="button"
      >
        <Icons.Close size={18} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
    backgroundColor: Colors.TAN,
  },
  text: { ...BodyTextStyles.small, flex: 1, color: Colors.TEXT, fontWeight: '500' },
});
