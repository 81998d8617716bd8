/*
 * Draws the "Scan In-Store" button together with the sheet it opens. A press first reports how
 * many cards the rewards sheet has and then opens RewardsSheetWindow, which is mounted only while
 * it is shown and closes through `closeSheet`. A linked account changes only the look of the
 * button, not what it does.
 */
import { StyleSheet, View } from 'react-native';
import { selectHasLinkedAccount } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { walletBarcodeDisplayEvent } from '@/features/card/rewards/events';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { selectWalletRewardsSheetCards } from '../gift-cards/selectors';
import { RewardsSheetWindow } from '../rewards-sheet/RewardsSheetWindow';

/** Opens a card holder's barcodes, to scan at the checkout. */
export function WalletScanInStoreButton() {
  const isLinked = useAppSelector(selectHasLinkedAccount);
  // Only the number of cards is needed, for the event. With no cards, 0 is reported and the sheet
  // opens all the same.
  const { length } = useAppSelector(selectWalletRewardsSheetCards);
  const { showSheet, openSheet, closeSheet } = useSheet();

  function show() {
    walletBarcodeDisplayEvent(length);
    openSheet();
  }
  return (
    <View style={styles.button}>
      <GlobalButton
        onPress={show}
        renderIcon={(color) => <Icons.Gift color={color} />}
        title="Scan In-Store"
        variant={isLinked ? 'primary' : 'tertiary'}
      />
      {showSheet && <RewardsSheetWindow onClose={closeSheet} />}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
});
