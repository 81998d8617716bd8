/*
 * Fills the page with an error heading, a fixed message and a button to try again. It loads
 * nothing itself: the press goes to `onTryAgain`, which `AccountSavedOffers` passes on from
 * `Loaded`.
 */
import { StyleSheet, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { AlertText } from '@/ui/text/AlertText';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

/**
 * Shared with `AccountSavedOffers`, which also gives it to `Loaded` as the failure text, so both
 * ways of showing a failure use the same words.
 */
export const OFFERS_FAILURE = 'There was an issue getting your offers';

export function AccountOffersErrorView({ onTryAgain }: { onTryAgain: () => void }) {
  const paddingBottom = usePaddingBottom();
  return (
    <View style={[styles.page, { paddingBottom }]}>
      <View style={[LayoutStyles.center, styles.message]}>
        <Heading style={HeadingTextStyles.title2}>ERROR</Heading>
        <View style={styles.rule} />
        <AlertText style={styles.text}>{OFFERS_FAILURE}</AlertText>
      </View>
      <GlobalButton onPress={onTryAgain} title="Try Again?" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  message: { gap: Spacing.X4 },
  rule: { width: 60, height: 2, backgroundColor: Colors.BRAND_PRIMARY },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
});
