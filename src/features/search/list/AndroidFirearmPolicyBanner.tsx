/*
 * Shows a policy notice above the products when three things hold: the app and its remote config
 * call for a text, the shopper hasn't closed it, and the list concerns shooting. The last is
 * judged by the category or, failing that, by the words of the query.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { isAndroid } from '@/platform/os';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectIsShootingCategory } from '../categories/selectors';
import { useSearchSelector } from '../state/OwnSearch';
import { selectAlgoliaSearchQuery } from '../state/selectors';
import { matchesSensitiveTerms } from './sensitiveTerms';

const FIREARM_POLICY_TEXT =
  'Due to Google Play Policy, we can no longer display certain firearms, ammo, explosives, or accessories';

/**
 * The remote setting works in reverse here: when it is on, there is no text and so no banner.
 * Other platforms get no text either.
 */
const selectFirearmPolicyBannerText = ({ remoteConfig }: RootState): string | undefined =>
  isAndroid() && !remoteConfig.config.showRestrictedProductDisclaimerPDP
    ? FIREARM_POLICY_TEXT
    : undefined;

/** Explains why some firearms aren't listed. Once closed, it stays closed for this list. */
export function AndroidFirearmPolicyBanner({ category }: { category?: string }) {
  const text = useAppSelector(selectFirearmPolicyBannerText);
  const query = useSearchSelector(selectAlgoliaSearchQuery);
  const isShootingCategory = useParametricSelector(selectIsShootingCategory, category);
  // Kept in the component, so a newly opened list starts with the banner open again.
  const [isOpen, setIsOpen] = useState(true);

  if (!text || !isOpen) return null;
  // One match is enough: a shooting category shows the banner whatever the query is. In another
  // category the query must contain a sensitive term, and without a query the terms aren't checked
  // at all.
  if (!isShootingCategory && !(query && matchesSensitiveTerms(query))) return null;
  return (
    <View style={styles.banner}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {text}
      </Text>
      <IconButton label="Close" onPress={() => setIsOpen(false)}>
        <Icons.Close size={18} />
      </IconButton>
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
