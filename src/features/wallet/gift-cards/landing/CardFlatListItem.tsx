/*
 * Draws one row of a card list: the picture, the balance and, where they apply, a trash button and
 * a "Primary" mark. The exported component turns an id into a stored card and hands it to an inner
 * component, so the inner hooks run with a card at hand. Pressing the row requests the card's
 * history and opens one of two detail screens, depending on whether it is a rewards card.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { balanceText } from '../balance';
import { viewGiftCardDetailsEvent } from '../events';
import { GiftCardPicture } from '../GiftCardPicture';
import type { GiftCardModel } from '../models';
import { getGiftCardHistory } from '../operations';
import { selectGiftCardDetails } from '../selectors';
import { useCardRemoval } from '../useCardRemoval';

const { GIFTCARD_DETAILS, REWARDS_CARD_DETAILS } = AccountStackScreens;

/**
 * An id without a stored card draws nothing, so a row can outlive its card without failing on the
 * destructuring below.
 */
export function CardFlatListItem({ cardId }: { cardId: string }) {
  const card = useParametricSelector(selectGiftCardDetails, cardId);
  return card && <CardRow card={card} />;
}

function CardRow({ card }: { card: GiftCardModel }) {
  const { id, balance, imageUrl, isDigitalRewardsCard, isPrimary, number } = card;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const { width } = useWindowDimensions();
  // Called for rewards cards and for cards with money too, although their rows have no trash
  // button, because hooks can't be called conditionally.
  const remove = useCardRemoval(number);

  // The history is requested by card number, while both routes take the id, so the two must not be
  // swapped. The request isn't awaited: navigation follows at once. The view event is sent for
  // gift cards but not for rewards cards.
  const open = whileOpen(() => {
    dispatch(getGiftCardHistory(number));
    if (isDigitalRewardsCard) {
      navigation.navigate(REWARDS_CARD_DETAILS, { rewardCardId: id });
    } else {
      viewGiftCardDetailsEvent();
      navigation.navigate(GIFTCARD_DETAILS, { giftCardId: id });
    }
  });
  // The strict comparison with 0 matters: a card whose balance isn't known gets no trash button.
  // The picture takes a quarter of the window, so 100 in a window 400 wide, and follows rotation
  // and resizing.
  return (
    <View style={styles.row}>
      {!isDigitalRewardsCard && balance === 0 && (
        <IconButton label="Remove" onPress={remove} style={styles.remove}>
          <Icons.Trash color={Colors.BRAND_PRIMARY} size={20} />
        </IconButton>
      )}
      <Tappable accessibilityRole="button" onPress={open} style={styles.card}>
        <GiftCardPicture imageUrl={imageUrl} width={width / 4} />
        <View style={styles.texts}>
          <Text maxFontSizeMultiplier={1.5} style={styles.label}>
            Card Balance
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.balance}>
            {balanceText(card)}
          </Text>
          {!isDigitalRewardsCard && isPrimary && (
            <Text maxFontSizeMultiplier={1.5} style={styles.primary}>
              Primary
            </Text>
          )}
        </View>
        <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />
      </Tappable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: Spacing.X1,
    backgroundColor: Colors.WHITE,
  },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    padding: Spacing.X4,
  },
  remove: {
    marginLeft: Spacing.X4,
    padding: Spacing.X2,
    borderColor: Colors.BRAND_PRIMARY,
    borderRadius: 100,
    borderWidth: 1,
  },
  texts: { flex: 1 },
  label: BodyTextStyles.small,
  balance: HeadingTextStyles.title3,
  primary: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY },
});
