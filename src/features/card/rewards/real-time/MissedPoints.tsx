import { use } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { WalletCardIdContext } from '@/features/wallet/card-choice/WalletCardIdContext';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { getCardAccountsForCustomer } from '../../accounts/operations';
import { getCardAccountRewards } from '../operations';

/** Shown instead of the points if they or the list of cards failed to load. */
export function MissedPoints() {
  const dispatch = useAppDispatch();
  const { cardId, setCardId } = use(WalletCardIdContext);

  function tryAgain() {
    if (cardId) dispatch(getCardAccountRewards(cardId));
    else dispatch(getCardAccountsForCustomer(setCardId));
  }
  return <ErrorBox message="Your points couldn’t be loaded." onPress={tryAgain} />;
}
