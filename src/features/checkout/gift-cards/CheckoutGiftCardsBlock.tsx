/*
 * Decides whether checkout shows a gift card section and in which form. The input state selects
 * either an "Add" button in the heading or the row that opens the sheet, while the block state
 * tells whether a shipping address is still awaited. The outer component may leave the section
 * out; the inner one reads the wallet and lays it out.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import {
  selectIsGiftCardOnlyPurchase,
  selectIsPendingGiftCardChange,
} from '@/features/cart/payment/selectors';
import { getGiftCards } from '@/features/wallet/gift-cards/operations';
import { selectHasRewardsCard } from '@/features/wallet/gift-cards/selectors';
import { TextButton } from '@/ui/buttons/TextButton';
import { Loaded } from '@/ui/screens/Loaded';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { CheckoutBlock } from '../blocks/CheckoutBlock';
import { CheckoutBlockTitle } from '../blocks/CheckoutBlockTitle';
import { CheckoutGiftCardViewInputsSheet } from './CheckoutGiftCardViewInputsSheet';
import {
  type GiftCardsInputState,
  selectGiftCardsBlockState,
  selectGiftCardsInputState,
} from './selectors';

/** Lets the shopper pay with gift cards. If gift cards are bought, others can only be removed. */
export function CheckoutGiftCardsBlock() {
  const isForGiftCards = useAppSelector(selectIsGiftCardOnlyPurchase);
  const state = useAppSelector(selectGiftCardsInputState);
  const hasRewardsCard = useAppSelector(selectHasRewardsCard);
  // With gift cards in the purchase, others can't be added, so the "add" state would leave an
  // empty section. The check comes after the hooks, which must run in the same order on each
  // render.
  if (isForGiftCards && state === 'add') return null;
  return (
    <CheckoutGiftCardView
      state={state}
      title={hasRewardsCard ? 'Gift & Rewards Cards' : 'Gift Cards'}
    />
  );
}

/**
 * As a separate component it mounts only when the section is shown, so the wallet isn't read for a
 * hidden one.
 */
function CheckoutGiftCardView({ state, title }: { state: GiftCardsInputState; title: string }) {
  const isWaiting = useAppSelector((root) => selectGiftCardsBlockState(root) === 'shipping');
  const isSignedOut = useIsSignedOut();
  const wallet = useRead(getGiftCards, undefined);
  // For a signed-out shopper the wallet's read isn't passed to `Loaded`, so its outcome can't hold
  // back the content. The address notice depends on `isWaiting` alone and can appear in either
  // input state.
  return (
    <CheckoutBlock>
      <View style={styles.heading}>
        <CheckoutBlockTitle title={title} />
        {state === 'add' && <CheckoutGiftCardViewEmpty isWaiting={isWaiting} />}
      </View>
      <Loaded failure="Your gift cards didn’t load." isHeld reads={isSignedOut ? [] : [wallet]}>
        {state === 'sheet' && <CheckoutGiftCardViewInputsSheet title={title} />}
        {isWaiting && <Text style={styles.notice}>Available after a shipping address is set</Text>}
      </Loaded>
    </CheckoutBlock>
  );
}

/**
 * Blocked during a gift card change as well as before the address is set, so a second card can't
 * be started while the first is being processed.
 */
function CheckoutGiftCardViewEmpty({ isWaiting }: { isWaiting: boolean }) {
  const navigation = useNavigation();
  const isPending = useAppSelector(selectIsPendingGiftCardChange);
  return (
    <TextButton
      bold
      disabled={isWaiting || isPending}
      onPress={() => navigation.navigate(CheckoutStackScreens.APPLY_GIFT_CARD)}
      title="Add"
    />
  );
}

/**
 * The heading spreads its two children apart, which puts the button at the right edge.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: Spacing.GUTTER,
  },
  notice: {
    ...BodyTextStyles.small,
    paddingHorizontal: Spacing.GUTTER,
    color: Colors.GRAY_500,
    textAlign: 'center',
  },
});
