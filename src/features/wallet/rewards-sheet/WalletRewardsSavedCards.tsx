import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { getGiftCards } from '../gift-cards/operations';
import {
  selectGiftCardListIsPending,
  selectHasGiftCardError,
  selectShowWalletRewardsSheet,
} from '../gift-cards/selectors';
import { NothingToShow } from './NothingToShow';
import { WalletRewardsSheetScanItems } from './WalletRewardsSheetScanItems';

/**
 * Shows stored cards at once, even while they reload, because the shopper may be waiting at the
 * checkout.
 */
export function WalletRewardsSavedCards({ initialIndex }: { initialIndex: number }) {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectGiftCardListIsPending);
  const hasFailed = useAppSelector(selectHasGiftCardError);
  const hasCards = useAppSelector(selectShowWalletRewardsSheet);
  if (!hasCards) {
    return (
      <NothingToShow
        hasFailed={hasFailed}
        isPending={isPending}
        onTryAgain={() => dispatch(getGiftCards())}
        text={'Uploaded or earned cards \nwill appear here.'}
        title="No Cards"
      />
    );
  }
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
