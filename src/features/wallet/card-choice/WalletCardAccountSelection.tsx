/*
 * Lists the customer's card accounts in a window in front of the screen and marks the selected
 * one. The accounts come from the store, while the selected id and both callbacks come from the
 * caller, so no state is kept here. Choosing a card reports an event, hands over the id and closes
 * the list; going back or tapping beside the list only closes it. The Pressable that fills the
 * window comes before the list, so the rows lie above it and receive their own taps.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectCardAccountsForCustomer } from '@/features/card/accounts/selectors';
import { Pressable } from '@/platform/Pressable';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { FrontWindow } from '@/ui/sheets/FrontWindow';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { walletToggleCardAccountEvent } from './events';

/**
 * The toggle takes the same pair of props and passes it on to the list.
 */
export interface CardChoice {
  /**
   * Compared with the `cardAccount` of each row. If none matches, no row is marked and every row
   * can be pressed.
   */
  selectedCardId: string;
  onSelectCardId: (cardId: string) => void;
}

interface WalletCardAccountSelectionProps extends CardChoice {
  /** The distance from the top of the window to the list. */
  top: number;
  onRequestClose: () => void;
}

/** The list of the customer's cards. A tap outside closes it. */
export function WalletCardAccountSelection({
  selectedCardId,
  onSelectCardId,
  top,
  onRequestClose,
}: WalletCardAccountSelectionProps) {
  const cards = useAppSelector(selectCardAccountsForCustomer);

  // The caller owns both the selection and the open state, so it takes two calls: without the
  // second one, the list would stay open after the choice.
  function choose(cardId: string) {
    walletToggleCardAccountEvent();
    onSelectCardId(cardId);
    onRequestClose();
  }
  // The list starts 10 below the given distance: a `top` of 124 puts it at 130 + 4 = 134.
  return (
    <FrontWindow title="Choose a card" onBack={onRequestClose}>
      <Pressable
        accessibilityLabel="visa toggle close"
        accessibilityRole="button"
        onPress={onRequestClose}
        style={StyleSheet.absoluteFill}
      />
      <View style={[WalletCardAccountSelectionStyles.container, { top: top + 10 }]}>
        {cards.map(({ cardAccount, cardAccountLabel, balance }) => {
          // The chosen row is disabled, so pressing it neither reports an event nor closes the
          // list.
          const isChosen = cardAccount === selectedCardId;
          // The check mark is drawn in each row, but transparent unless chosen, so that the
          // balances line up. A long label is cut at its start, which keeps its last characters
          // readable.
          return (
            <Tappable
              accessibilityLabel={cardAccountLabel}
              accessibilityRole="button"
              aria-selected={isChosen}
              aria-valuetext={balance}
              disabled={isChosen}
              key={cardAccount}
              onPress={() => choose(cardAccount)}
              style={[WalletCardAccountSelectionStyles.rowView, isChosen && styles.chosen]}
            >
              <Text
                ellipsizeMode="head"
                maxFontSizeMultiplier={1.5}
                numberOfLines={1}
                style={[WalletCardAccountSelectionStyles.rowText, styles.label]}
              >
                {cardAccountLabel}
              </Text>
              <Text maxFontSizeMultiplier={1.5} style={WalletCardAccountSelectionStyles.rowText}>
                {balance}
              </Text>
              <Icons.Check color={isChosen ? Colors.BRAND_PRIMARY : Colors.TRANSPARENT} size={20} />
            </Tappable>
          );
        })}
      </View>
    </FrontWindow>
  );
}

/**
 * The gap of 1 lets the container's gray show between the rows as a dividing line, and `overflow`
 * clips the rows to the rounded corners.
 */
const WalletCardAccountSelectionStyles = StyleSheet.create({
  container: {
    alignSelf: 'center',
    minWidth: '70%',
    maxWidth: '90%',
    gap: 1,
    overflow: 'hidden',
    backgroundColor: Colors.GRAY_300,
    borderColor: Colors.GRAY_300,
    borderRadius: 10,
    borderWidth: 1,
  },
  rowView: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    minHeight: Spacing.X12,
    paddingHorizontal: Spacing.X4,
    backgroundColor: Colors.GRAY_50,
  },
  rowText: { ...HeadingTextStyles.title7, color: Colors.GRAY_900 },
});

const styles = StyleSheet.create({
  chosen: { backgroundColor: Colors.GRAY_300 },
  label: { flex: 1 },
});
