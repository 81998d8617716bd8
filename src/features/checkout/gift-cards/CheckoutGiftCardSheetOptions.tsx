import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useIsGuest } from '@/api/auth/selectors';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { selectRemainingBalance } from '@/features/cart/payment/selectors';
import { selectGiftCardsData } from '@/features/wallet/gift-cards/paying';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Icons } from '@/ui/icons/Icons';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { CheckoutGiftCardSheetOptionRow } from './CheckoutGiftCardSheetOptionRow';
import { selectGiftCardsBlockState } from './selectors';

/** The shopper's cards, each with a switch, and the way to another one. */
export function CheckoutGiftCardSheetOptions({ requestClose }: { requestClose: () => void }) {
  const isGuest = useIsGuest();
  const cards = useAppSelector(selectGiftCardsData);
  const paddingBottom = usePaddingBottom();

  /** A guest's card that is taken off is gone. */
  const closeAfterLast = () => isGuest && cards.length === 1 && requestClose();
  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      <CheckoutGiftCardSheetOptionsBalance />
      <ScrollView style={styles.cards}>
        {cards.map((card) => (
          <CheckoutGiftCardSheetOptionRow card={card} key={card.number} onSelect={closeAfterLast} />
        ))}
      </ScrollView>
      <AddRow requestClose={requestClose} />
    </View>
  );
}

const CheckoutGiftCardSheetOptionsBalance = () => (
  <Text maxFontSizeMultiplier={1.5} style={styles.balance}>
    Remaining Order Balance:{' '}
    <Text style={styles.amount}>{useAppSelector(selectRemainingBalance)}</Text>
  </Text>
);

function AddRow({ requestClose }: { requestClose: () => void }) {
  const navigation = useNavigation();
  const isWaiting = useAppSelector((state) => selectGiftCardsBlockState(state) === 'shipping');

  function add() {
    navigation.navigate(CheckoutStackScreens.APPLY_GIFT_CARD);
    requestClose();
  }
  return (
    <PressableWrapper
      accessibilityLabel="add new gift card"
      accessibilityRole="button"
      disabled={isWaiting}
      onPress={add}
      style={[styles.add, isWaiting && styles.dimmed]}
    >
      <Icons.CirclePlus color={Colors.BRAND_PRIMARY} />
      <Text maxFontSizeMultiplier={1.5} style={styles.addText}>
        Add a new gift card
      </Text>
    </PressableWrapper>
  );
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  balance: {
    ...BodyTextStyles.small,
    marginBottom: Spacing.X4,
    marginHorizontal: Spacing.GUTTER,
    color: Colors.GRAY_500,
    textAlign: 'center',
  },
  amount: { fontFamily: FONT_FAMILY.ROBOTO.MEDIUM },
  cards: { flexGrow: 0, flexShrink: 1 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    minHeight: Spacing.X14,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.GRAY_100,
  },
  addText: { ...BodyTextStyles.medium, flexShrink: 1, color: Colors.BRAND_PRIMARY },
  dimmed: { opacity: 0.6 },
});
