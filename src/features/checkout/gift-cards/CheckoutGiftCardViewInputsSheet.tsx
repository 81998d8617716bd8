/*
 * Shows a row with the gift card balance and the applied amount, and opens the sheet where cards
 * are switched. The row reads all its figures from the store, so changes made in the sheet show up
 * here without a callback. Only the sheet's visibility is local state.
 */
import { StyleSheet, Text } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectGiftCardAmountAppliedCount,
  selectIsPendingGiftCardChange,
} from '@/features/cart/payment/selectors';
import { selectGiftCardsBalanceAsNumber } from '@/features/wallet/gift-cards/selectors';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useLoadingIndicatorDelay } from '@/ui/loaders/useLoadingIndicatorDelay';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { AmountAppliedPill } from './AmountAppliedPill';
import { CheckoutGiftCardSheetOptions } from './CheckoutGiftCardSheetOptions';
import { selectGiftCardTotalRemainingBalance } from './selectors';

/**
 * The balance of the shopper's gift cards and the amount they pay. Opens a sheet to switch them on
 * and off.
 */
export function CheckoutGiftCardViewInputsSheet({ title }: { title: string }) {
  const { showSheet, openSheet, closeSheet } = useSheet();
  // The fallback applies only to null or undefined. A remaining balance of 0 is kept and shown as
  // zero rather than replaced by the cards' full balance.
  const balance = useAppSelector(
    (state) => selectGiftCardTotalRemainingBalance(state) ?? selectGiftCardsBalanceAsNumber(state),
  );
  // An amount of money despite its name: it goes to the pill as dollars. Zero shows "Apply"
  // instead of a pill.
  const applied = useAppSelector(selectGiftCardAmountAppliedCount);
  // Disables the row and greys the chevron at once, while the indicator follows the delayed value
  // below. In between, the grey chevron is the sign of a change in progress.
  const isPending = useAppSelector(selectIsPendingGiftCardChange);
  const showsLoading = useLoadingIndicatorDelay(isPending);

  // The sheet sits beside the row, not inside it, so disabling the row during a change leaves an
  // open sheet in place. The options receive the `close` function that BottomSheet passes to its
  // content, not `closeSheet`.
  return (
    <>
      <Tappable
        accessibilityRole="button"
        disabled={isPending}
        hitSlop={hitSlop(8, 24)}
        onPress={openSheet}
        style={styles.row}
      >
        <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.balance]}>
          <Text style={styles.bold}>{FormatUtility.toCurrency(balance)}</Text> Balance
        </Text>
        {applied ? (
          <AmountAppliedPill appliedAmount={applied} />
        ) : (
          <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.bold, styles.apply]}>
            Apply
          </Text>
        )}
        {showsLoading ? (
          <LoadingIndicator />
        ) : (
          <Icons.Chevron
            color={isPending ? Colors.GRAY_300 : Colors.BRAND_PRIMARY}
            direction="right"
          />
        )}
      </Tappable>
      {showSheet && (
        <BottomSheet
          hasCloseIcon
          numberOfLines={2}
          onClose={closeSheet}
          renderComponent={(close) => <CheckoutGiftCardSheetOptions requestClose={close} />}
          title={`Apply ${title}`}
        />
      )}
    </>
  );
}

/**
 * The balance takes the free width, which pushes the amount and the chevron to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    minHeight: Spacing.X10,
    paddingHorizontal: Spacing.GUTTER,
  },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT },
  balance: { flex: 1 },
  bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  apply: { color: Colors.BRAND_PRIMARY },
});
