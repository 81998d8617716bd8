/*
 * Shows the Visa section of the wallet as either the due date and balance or a single next step.
 * The state of the lock, the account link and the card requests goes into firstStep, which returns
 * a text, a label and an action together, or undefined if there is nothing to do first. The props
 * of WalletComponentStatusBlock follow from that result, so text and button can't get out of step.
 * useConnect and useOpenCard supply the handlers for linking a card and opening its transactions.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { selectHasLinkedAccount, selectIsPendingEnhancedSecurity } from '@/api/account/selectors';
import { selectIsPendingAuth, useIsSignedOut } from '@/api/auth/selectors';
import { UIMessages } from '@/core/constants/messages';
import { WalletStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { walletViewVisaDetailsEvent } from '@/features/card/accounts/events';
import {
  getCardAccountDetails,
  getCardAccountsForCustomer,
} from '@/features/card/accounts/operations';
import {
  selectCardAccountDetails,
  selectIsPendingCardAccount,
  selectIsPendingCardAccountDetails,
} from '@/features/card/accounts/selectors';
import { walletConnectMyCardInitiatedEvent } from '@/features/card/linking/events';
import { clearBankCustomersState } from '@/features/card/linking/slice';
import { useOpenLinkFlow } from '@/features/card/linking/useOpenLinkFlow';
import { getAutomaticPaymentConfig } from '@/features/card-bill/autoPayOperations';
import { getPendingPayments } from '@/features/card-bill/operations';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { Spacing } from '@/ui/theme/spacing';
import { useWalletCardIdSelector } from '../card-choice/useWalletCardIdSelector';
import { useWalletUnlock } from '../session/useWalletUnlock';
import { useWalletIsLocked } from '../session/WalletContext';
import { WalletComponentStatusBlock } from './WalletComponentStatusBlock';

const NAME = 'quorvel® visa®';

/** The card's balance and due date, or what the shopper has to do first to see them. */
export function WalletVisaStatusBlock() {
  const isLinked = useAppSelector(selectHasLinkedAccount);
  const isLocked = useWalletIsLocked();
  const card = useWalletCardIdSelector(selectCardAccountDetails);
  const isListPending = useAppSelector(selectIsPendingCardAccount);
  const isCardPending = useWalletCardIdSelector(selectIsPendingCardAccountDetails);
  const isAccountPending = useAppSelector(selectIsPendingEnhancedSecurity);
  const isSignInPending = useAppSelector(selectIsPendingAuth);
  const connect = useConnect();
  const unlock = useWalletUnlock();
  const list = useRead(getCardAccountsForCustomer, undefined);
  const details = useRead(getCardAccountDetails, card.cardId);
  const openCard = useOpenCard(card.cardId);

  const isOnItsWay = isListPending || isCardPending;
  // Turns a loading text into the empty text when no request is running that could replace it. If
  // currentBalance is still LOADING_TEXT and both pending flags are false, the shopper sees the
  // empty text rather than an endless placeholder.
  const known = (value: string) =>
    value === UIMessages.LOADING_TEXT && !isOnItsWay ? UIMessages.EMPTY_TEXT : value;
  const balance = known(card.currentBalance);

  function firstStep() {
    // The lock comes before the link, so a locked wallet offers only signing in, whether or not a
    // card is linked.
    if (isLocked) return { text: 'Sign in to manage your card.', label: 'Sign In', take: unlock };
    if (!isLinked) {
      const text = 'Pay your bill, track activity and track your points.';
      return { text, label: 'Connect', take: connect };
    }
    // Needs a card whose details can be requested, or a list that failed. With neither, as for a
    // card that the bank doesn't know, no retry is offered and the empty values stay.
    if (balance === UIMessages.EMPTY_TEXT && (card.cardId || list.hasFailed)) {
      return {
        text: 'Error retrieving card information. Try again?',
        label: 'Retry',
        take: card.cardId ? details.load : list.load,
      };
    }
  }
  const step = firstStep();
  // isPending leaves the list request out. While that runs, known keeps a loading text, so no
  // Retry step arises and the values show the placeholder.
  return (
    <View style={styles.block}>
      <WalletComponentStatusBlock
        blockBodyText={step?.text}
        blockTitle={!step && card.cardAccountLabel ? `${NAME} ${card.cardAccountLabel}` : NAME}
        buttonLabel={step?.label}
        isPending={isCardPending || isAccountPending || isSignInPending}
        onPressButton={step?.take}
        onPressCta={openCard}
        showBodyText={!!step}
        showCta={!step && !!card.cardId}
        valueOneData={known(card.paymentDueDate)}
        valueOneTitle="Payment Due"
        valueTwoData={balance}
        valueTwoTitle="Card Balance"
      />
    </View>
  );
}

/**
 * The title can be pressed only with a card id, so neither request is sent with an empty one. Both
 * start before the navigation.
 */
function useOpenCard(cardId: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  return () => {
    walletViewVisaDetailsEvent();
    dispatch(getPendingPayments({ payload: cardId }));
    dispatch(getAutomaticPaymentConfig({ payload: cardId }));
    navigation.navigate(WalletStackScreens.WALLET_TRANSACTIONS, { cardId });
  };
}

function useConnect() {
  const dispatch = useAppDispatch();
  const openLinkFlow = useOpenLinkFlow();
  const { signIn } = useNavigateAuth();
  const isSignedOut = useIsSignedOut();
  return () => {
    // A signed-out shopper is sent to sign in and the link flow doesn't start, so no connect event
    // is recorded either.
    if (isSignedOut) return signIn(WalletStackScreens.WALLET_LANDING);
    walletConnectMyCardInitiatedEvent('Visa Status Block');
    // Must come before openLinkFlow, so that the flow opens on cleared bank customer state.
    dispatch(clearBankCustomersState());
    openLinkFlow();
  };
}

const styles = StyleSheet.create({ block: { marginBottom: Spacing.GUTTER } });
