/*
 * Leads a customer through deleting their account. A locked wallet ends the attempt with a request
 * to unlock it; otherwise one warning about remaining money may come first, then the final
 * question, and only its confirmation dispatches the deletion. What follows a deletion is handed
 * over as a success callback, so a failure leaves the customer signed in on the same screen.
 */
import { useNavigation } from '@react-navigation/native';
import { authDeleteCustomer } from '@/api/auth/operations';
import { SITE_NAME } from '@/core/config/environment';
import { FormatUtility } from '@/core/format/money';
import { AppAnalytics } from '@/core/reports/analytics';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import {
  selectCurrentRewardsBalanceAsNumber,
  selectTotalGiftCardSum,
} from '@/features/wallet/gift-cards/selectors';
import { useWalletUnlock } from '@/features/wallet/session/useWalletUnlock';
import { useWalletIsLocked } from '@/features/wallet/session/WalletContext';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { confirm } from '@/ui/sheets/confirm';
import { deleteAccount } from '../deleteAccount';

const deleteAccountEvent = () => AppAnalytics.logEvent({ event: 'delete_account' });

/**
 * Returns a function that warns about remaining money, asks for confirmation and then deletes the
 * account.
 */
export function useAccountDeletion(): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const isWalletLocked = useWalletIsLocked();
  const unlock = useWalletUnlock();

  function leave() {
    deleteAccountEvent();
    dispatch(authDeleteCustomer());
    // Only the way back depends on the screen; the event and the sign-out above happen in any
    // case.
    whileOpen(() => navigation.goBack())();
  }
  const ask = () =>
    confirm(
      'Delete your account',
      `Deleting your account will remove all data within the app and your account for ${SITE_NAME}.`,
      'Confirm',
      () => dispatch(deleteAccount({ onSuccess: leave })),
    );
  const warn = (title: string, amount: number, cards: string) =>
    confirm(
      title,
      `Are you sure you want to delete this account? You have ${FormatUtility.toCurrency(amount)} in ${cards} in your wallet. Please contact customer service to resolve.`,
      'Confirm',
      ask,
    );

  return () => {
    // Deleting the account also unlinks the card, so the shopper has to prove that they are its
    // owner.
    if (isWalletLocked) {
      unlock();
      return;
    }
    // Read from the store at the press, not at the last render, so the amounts are current.
    const onGiftCards = selectTotalGiftCardSum(getState());
    const inRewards = selectCurrentRewardsBalanceAsNumber(getState());
    // At most one warning appears: with $25 on gift cards and $10 in rewards, only the gift cards
    // are mentioned.
    if (onGiftCards > 0) warn('Gift Card Balance', onGiftCards, 'gift cards');
    else if (inRewards > 0) warn('Rewards Balance', inRewards, 'rewards cards');
    else ask();
  };
}
