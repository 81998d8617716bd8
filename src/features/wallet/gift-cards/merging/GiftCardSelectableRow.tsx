/*
 * One row of the merge screen, with the card's picture and balance and, at the end, either a
 * toggle or a note that the card is in the cart. The row keeps no selection itself: the parent
 * passes `isSelected` in and hears about presses through `handleOnPress`.
 */
import { useId } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { balanceText } from '../balance';
import { GiftCardPicture } from '../GiftCardPicture';
import type { GiftCardModel } from '../models';
import { selectIsGiftCardAppliedToCart } from '../paying';
import { selectGiftCardDetails } from '../selectors';

interface GiftCardSelectableRowProps {
  giftCardId: string;
  isSelected: boolean;
  /**
   * Passes both values because the parent tracks the selection by id but merges by card number.
   */
  handleOnPress: (cardId: string, cardNumber: string) => void;
}

/** A card that can be merged with others, unless it pays for the cart. */
export function GiftCardSelectableRow({
  giftCardId,
  isSelected,
  handleOnPress,
}: GiftCardSelectableRowProps) {
  const card = useParametricSelector(selectGiftCardDetails, giftCardId);
  const isOnCart = useParametricSelector(selectIsGiftCardAppliedToCart, giftCardId);
  const { width } = useWindowDimensions();
  // Must stay below the hooks: returning before one of them would change the number of hooks
  // between renders, which React doesn't allow.
  if (!card) return null;
  const { balance, imageUrl, number } = card;
  // A zero balance dims the picture but doesn't block the toggle. A card on the cart gets no
  // toggle at all, so it can't be newly selected from here.
  return (
    <View style={styles.row}>
      <View style={balance === 0 && styles.dimmed}>
        <GiftCardPicture imageUrl={imageUrl} width={width / 5} />
      </View>
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} style={BodyTextStyles.small}>
          Card Balance
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={HeadingTextStyles.title3}>
          {balanceText(card)}
        </Text>
      </View>
      {isOnCart ? (
        <OnCart card={card} />
      ) : (
        <Toggle
          card={card}
          isSelected={isSelected}
          onPress={() => handleOnPress(giftCardId, number)}
        />
      )}
    </View>
  );
}

/**
 * `accessible` joins the icon and the text into one element, so a screen reader speaks the label,
 * with card number and balance, instead of the bare "Applied to Cart".
 */
const OnCart = ({ card: { balance, number } }: { card: GiftCardModel }) => (
  <View
    accessibilityLabel={`Card ${number} with balance ${balance ?? 'unknown'} is already in your cart`}
    accessibilityRole="text"
    accessible
    style={styles.onCart}
  >
    <Icons.Check color={Colors.GRAY_500} size={14} />
    <Text maxFontSizeMultiplier={1.25} style={styles.onCartText}>
      Applied to Cart
    </Text>
  </View>
);

interface ToggleProps {
  card: GiftCardModel;
  isSelected: boolean;
  /**
   * Takes no arguments, as the row has already bound the id and the number.
   */
  onPress: () => void;
}

/**
 * The visible text is only "Add" or "Added", which sounds the same in every row, so the
 * accessibility label names the card and what a press will do.
 */
function Toggle({ card: { balance, number }, isSelected, onPress }: ToggleProps) {
  const { width } = useWindowDimensions();
  const id = useId();
  // `??` replaces only a missing balance, so an empty card is still read as 0. Card 12 with a
  // balance of 25 gives "Add card 12 with balance 25 to merge", or "Remove card 12 with balance 25
  // from merge" once selected.
  const named = `card ${number} with balance ${balance ?? 'unknown'}`;
  // In a window 400 wide the button is at least 80 wide, which steadies its size when the text
  // changes between "Add" and "Added". `selected` comes last in the array so that its background
  // wins over the white one.
  return (
    <Tappable
      accessibilityLabel={isSelected ? `Remove ${named} from merge` : `Add ${named} to merge`}
      accessibilityRole="button"
      id={id}
      onPress={onPress}
      style={[styles.toggle, { minWidth: width / 5 }, isSelected && styles.selected]}
    >
      <Text
        maxFontSizeMultiplier={1.25}
        style={[styles.toggleText, isSelected && styles.selectedText]}
      >
        {isSelected ? 'Added' : 'Add'}
      </Text>
    </Tappable>
  );
}

/**
 * `flexWrap` lets the toggle or the cart note drop to a second line when large text leaves no
 * room, and `marginLeft: 'auto'` keeps it at the right edge there.
 */
const styles = StyleSheet.create({
  dimmed: { opacity: 0.6 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: Spacing.X4,
    marginBottom: Spacing.X1,
    padding: Spacing.X4,
    backgroundColor: Colors.WHITE,
  },
  texts: { flexGrow: 1 },
  onCart: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1, marginLeft: 'auto' },
  onCartText: { ...BodyTextStyles.extraSmall, color: Colors.GRAY_500 },
  toggle: {
    alignItems: 'center',
    marginLeft: 'auto',
    paddingHorizontal: Spacing.X3,
    paddingVertical: Spacing.X2,
    borderColor: Colors.BRAND_PRIMARY,
    borderRadius: 100,
    borderWidth: 1,
    backgroundColor: Colors.WHITE,
  },
  selected: { backgroundColor: Colors.BRAND_PRIMARY },
  toggleText: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY },
  selectedText: { color: Colors.WHITE },
});
