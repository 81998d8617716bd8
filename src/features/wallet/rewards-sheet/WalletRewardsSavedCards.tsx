/*
 * Shows the scannable cards with a greeting, or an empty state if there are none. The state of the
 * read matters only in the second case: loading and failure are handled by `LoadedInSheet`, which
 * isn't rendered once there are cards.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { getGiftCards } from '../gift-cards/operations';
import { selectShowWalletRewardsSheet } from '../gift-cards/selectors';
import { LoadedInSheet } from './LoadedInSheet';
import { WalletRewardsSheetScanItems } from './WalletRewardsSheetScanItems';

/**
 * Shows stored cards at once, even while they reload or if that fails, because the shopper may be
 * waiting at the checkout.
 */
export function WalletRewardsSavedCards({ initialIndex }: { initialIndex: number }) {
  // Called before the early return, because hooks must run in the same order in every render. It
  // also means that the read is in use while stored cards are on screen.
  const wallet = useRead(getGiftCards, undefined);
  const hasCards = useAppSelector(selectShowWalletRewardsSheet);
  if (!hasCards) {
    return (
      <LoadedInSheet read={wallet}>
        <EmptyDataState
          color={Colors.WHITE}
          subtitle={'Uploaded or earned cards \nwill appear here.'}
          title="No Cards"
        />
      </LoadedInSheet>
    );
  }
  // `wallet` is deliberately not consulted here, so neither a reload nor an error can cover the
  // barcodes.
  return (
    <>
      <WalletRewardsSheetScanItems initialIndex={initialIndex} />
      <View style={[LayoutStyles.center, styles.greeting]}>
        <Text maxFontSizeMultiplier={1.25} style={styles.welcome}>
          Welcome to Quorvel
        </Text>
        <Text maxFontSizeMultiplier={1.25} style={styles.hint}>
          Scan to Pay
        </Text>
      </View>
    </>
  );
}

const white = { color: Colors.WHITE, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  greeting: { padding: Spacing.X6 },
  welcome: { ...HeadingTextStyles.title2, ...white },
  hint: { ...HeadingTextStyles.title4, ...white },
});
