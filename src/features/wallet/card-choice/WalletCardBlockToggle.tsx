/*
 * Draws the selected card's name as a button that measures its place when pressed and opens the
 * card list below it. The store decides whether there is anything to choose, while the selection
 * belongs to the caller, whose props go on to the list. A single state value serves as the list's
 * position and as its open flag, so an open list can't lack a position.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { selectHasWalletEnabled } from '@/core/remote-config/selectors';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import {
  selectCardAccountsForCustomer,
  selectCardIds,
  selectVisaLabel,
} from '@/features/card/accounts/selectors';
import { selectHasErrorOnLinking } from '@/features/card/linking/selectors';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { type CardChoice, WalletCardAccountSelection } from './WalletCardAccountSelection';

/**
 * Shows the name of the selected card. If the customer has several, it opens a list to choose from.
 */
export function WalletCardBlockToggle(choice: CardChoice) {
  // The list is placed from the top of the window, so the row's own position has to be measured
  // there.
  const row = useRef<View>(null);
  /** The distance from the top of the window to the list; undefined while the list is closed. */
  const [listTop, setListTop] = useState<number>();
  // Compared with undefined, because a distance of 0 also means open.
  const isOpen = listTop !== undefined;
  // Counts the ids, which include cards whose account didn't load. With a single card, the general
  // name is shown instead of the card's label.
  const hasSeveral = useAppSelector(selectCardIds).length > 1;
  // The selected card itself may have failed to load.
  const hasOther = useAppSelector(selectCardAccountsForCustomer).some(
    ({ cardAccount }) => cardAccount !== choice.selectedCardId,
  );
  // With the ids 3307 and 8852 of which only 8852 has loaded, the customer can switch while 3307
  // is selected, but not once 8852 is.
  const canChoose = useAppSelector(selectHasWalletEnabled) && hasSeveral && hasOther;
  const hasLinkError = useAppSelector(selectHasErrorOnLinking);
  const label = useParametricSelector(selectVisaLabel, choice.selectedCardId);

  // The position arrives in a callback, and the list opens only then. A row at 80 with a height of
  // 44 gives 80 + 44 = 124, its lower edge.
  const open = () =>
    row.current?.measureInWindow((_left, top, _width, height) => setListTop(top + height));
  const close = () => setListTop(undefined);
  // The list also depends on `canChoose`, so it disappears if the choice is lost while it is open.
  return (
    <View ref={row}>
      <Tappable
        accessibilityLabel="toggle between visas"
        accessibilityRole="button"
        aria-expanded={isOpen}
        disabled={!canChoose}
        onPress={isOpen ? close : open}
        style={WalletCardBlockToggleStyles.centerRow}
      >
        {!hasLinkError && (
          <Text
            maxFontSizeMultiplier={2}
            numberOfLines={2}
            style={WalletCardBlockToggleStyles.label}
          >
            {(hasSeveral && label) || 'QUORVEL® VISA®'}
          </Text>
        )}
        {canChoose && (
          <View style={WalletCardBlockToggleStyles.iconContainer}>
            {isOpen ? (
              <Icons.Minus color={Colors.WHITE} size={20} />
            ) : (
              <Icons.Chevron color={Colors.WHITE} direction="down" size={20} />
            )}
          </View>
        )}
      </Tappable>
      {isOpen && canChoose && (
        <WalletCardAccountSelection {...choice} onRequestClose={close} top={listTop} />
      )}
    </View>
  );
}

const WalletCardBlockToggleStyles = StyleSheet.create({
  centerRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: Spacing.X11,
    paddingHorizontal: Spacing.X6,
  },
  label: {
    flexShrink: 1,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    fontSize: 13,
    lineHeight: 15,
    color: Colors.WHITE,
    textAlign: 'center',
  },
  /** No width, so that the label stays centered. */
  iconContainer: { width: 0, left: 2 },
});
