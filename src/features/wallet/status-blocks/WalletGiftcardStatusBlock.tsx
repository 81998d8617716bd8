import { useNavigation } from '@react-navigation/native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { UIMessages } from '@/core/constants/messages';
import { FormatUtility } from '@/core/format/money';
import { AccountStackScreens, BottomTabs, WalletStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { openPage } from '@/ui/screens/navigation';
import { walletViewGiftCardsEvent } from '../gift-cards/events';
import { getGiftCards } from '../gift-cards/operations';
import {
  selectGiftCardListIsPending,
  selectHasFetchedGiftCards,
  selectHasGiftCardError,
  selectSavedGiftCardIds,
  selectTotalGiftCardSum,
} from '../gift-cards/selectors';
import { useGetGiftCards } from './useGetGiftCards';
import { WalletComponentStatusBlock } from './WalletComponentStatusBlock';

const { GIFTCARD_LANDING, ADD_GIFTCARD } = AccountStackScreens;

/** The number of saved gift cards and their total balance. */
export function WalletGiftcardStatusBlock() {
  useGetGiftCards();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { signIn } = useNavigateAuth();
  const isSignedOut = useIsSignedOut();
  const count = useAppSelector(selectSavedGiftCardIds).length;
  const total = useAppSelector(selectTotalGiftCardSum);
  const hasError = useAppSelector(selectHasGiftCardError);
  const isPending = useAppSelector(selectGiftCardListIsPending);
  const isFirstLoad = !useAppSelector(selectHasFetchedGiftCards) && isPending;
  const mayHaveCards = count > 0 || isFirstLoad;
  const known = (value: string) => (isFirstLoad ? UIMessages.LOADING_TEXT : value);

  function open() {
    if (isSignedOut) return signIn(WalletStackScreens.WALLET_LANDING);
    walletViewGiftCardsEvent();
    const page = mayHaveCards ? GIFTCARD_LANDING : ADD_GIFTCARD;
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
      ctaIcon={mayHaveCards ? 'chevron' : 'plus'}
      isPending={isPending}
      onPressButton={() => dispatch(getGiftCards())}
      onPressCta={open}
      showBodyText={!mayHaveCards || hasError}
      showCta
      valueOneData={known(`${count}`)}
      valueOneTitle="Total Cards"
      valueTwoData={known(FormatUtility.toCurrency(total))}
      valueTwoTitle="Total Balance"
    />
  );
}
