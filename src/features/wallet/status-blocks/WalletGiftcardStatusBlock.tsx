/*
 * Shows how many gift cards are saved and what they are worth, read from the store, with useRead
 * telling whether the request for them has settled or failed. Signed-out shoppers without saved
 * cards get an invitation to add one, as do signed-in ones once the load has settled. Pressing the
 * title leads to sign-in, the gift card landing page or the page for adding a card.
 */
import { useNavigation } from '@react-navigation/native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { UIMessages } from '@/core/constants/messages';
import { FormatUtility } from '@/core/format/money';
import { AccountStackScreens, BottomTabs, WalletStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { openPage } from '@/ui/screens/navigation';
import { walletViewGiftCardsEvent } from '../gift-cards/events';
import { getGiftCards } from '../gift-cards/operations';
import { selectSavedGiftCardIds, selectTotalGiftCardSum } from '../gift-cards/selectors';
import { useGetGiftCards } from './useGetGiftCards';
import { WalletComponentStatusBlock } from './WalletComponentStatusBlock';

const { GIFTCARD_LANDING, ADD_GIFTCARD } = AccountStackScreens;

/** The number of saved gift cards and their total balance. */
export function WalletGiftcardStatusBlock() {
  useGetGiftCards();
  const navigation = useNavigation();
  const { signIn } = useNavigateAuth();
  const isSignedOut = useIsSignedOut();
  const count = useAppSelector(selectSavedGiftCardIds).length;
  const total = useAppSelector(selectTotalGiftCardSum);
  const { isSettled, hasFailed, isPending, load } = useRead(getGiftCards, undefined);
  // A signed-out shopper never counts as loading. For a signed-in one the count is 0 before the
  // first answer, but the block shows the placeholder and not '0'.
  const isFirstLoad = !isSignedOut && !isSettled;
  // Before the first answer the block assumes that there may be cards, so it shows the chevron and
  // opens the landing page rather than the page for adding one.
  const mayHaveCards = count > 0 || isFirstLoad;
  const known = (value: string) => (isFirstLoad ? UIMessages.LOADING_TEXT : value);

  function open() {
    // Returns before the event, so a press that leads to sign-in is not recorded as viewing the
    // cards.
    if (isSignedOut) return signIn(WalletStackScreens.WALLET_LANDING);
    walletViewGiftCardsEvent();
    const page = mayHaveCards ? GIFTCARD_LANDING : ADD_GIFTCARD;
    openPage(navigation, page, {}, { tab: BottomTabs.ACCOUNT });
  }
  return (
    <WalletComponentStatusBlock
      blockBodyText={
        hasFailed
          ? 'Error retrieving Gift Card information. Try again?'
          : 'Add your gift cards here to scan them in-store and use them in the app.'
      }
      blockTitle="Gift Cards"
      buttonLabel={hasFailed ? 'Retry' : ''}
      ctaIcon={mayHaveCards ? 'chevron' : 'plus'}
      isPending={isPending}
      onPressButton={load}
      onPressCta={open}
      showBodyText={!mayHaveCards || hasFailed}
      showCta
      valueOneData={known(`${count}`)}
      valueOneTitle="Total Cards"
      valueTwoData={known(FormatUtility.toCurrency(total))}
      valueTwoTitle="Total Balance"
    />
  );
}
