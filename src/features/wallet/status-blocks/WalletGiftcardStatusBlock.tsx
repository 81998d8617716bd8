import { useNavigation } from '@react-navigation/native';
import { useIsGuest } from '@/api/auth/selectors';
import { FormatUtility } from '@/core/format/money';
import { AccountStackScreens, BottomTabs, WalletStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { openPage } from '@/ui/screens/ways';
import { walletViewGiftCardsEvent } from '../gift-cards/events';
import { getGiftCards } from '../gift-cards/operations';
import {
  selectGiftCardsIsPending,
  selectHasGiftCardError,
  selectSavedGiftCardIds,
  selectTotalGiftCardSum,
} from '../gift-cards/selectors';
import { useGetGiftCards } from './useGetGiftCards';
import { WalletComponentStatusBlock } from './WalletComponentStatusBlock';

const { GIFTCARD_LANDING, ADD_GIFTCARD } = AccountStackScreens;

/** How many cards the shopper has saved, and what is on them. */
export function WalletGiftcardStatusBlock() {
  useGetGiftCards();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { signIn } = useNavigateAuth();
  const isGuest = useIsGuest();
  const count = useAppSelector(selectSavedGiftCardIds).length;
  const total = useAppSelector(selectTotalGiftCardSum);
  const hasError = useAppSelector(selectHasGiftCardError);

  function open() {
    if (isGuest) return signIn(WalletStackScreens.WALLET_LANDING);
    walletViewGiftCardsEvent();
    const page = count > 0 ? GIFTCARD_LANDING : ADD_GIFTCARD;
    openPage(navigation, page, {}, { tab: BottomTabs.ACCOUNT });
  }
  return (
    <WalletComponentStatusBlock
      blockBodyText={
        hasError
          ? 'Error retrieving Gift Card information. Try again?'
          : 'Add your gift cards here to scan them in-store and use them in the app.'
      }
      blockTitle="Gift Cards"
      buttonLabel={hasError ? 'Retry' : ''}
      ctaIcon={count > 0 ? 'chevron' : 'plus'}
      isPending={useAppSelector(selectGiftCardsIsPending)}
      onPressButton={() => dispatch(getGiftCards())}
      onPressCta={open}
      showBodyText={count === 0 || hasError}
      showCta
      valueOneData={`${count}`}
      valueOneTitle="Total Cards"
      valueTwoData={FormatUtility.toCurrency(total)}
      valueTwoTitle="Total Balance"
    />
  );
}
