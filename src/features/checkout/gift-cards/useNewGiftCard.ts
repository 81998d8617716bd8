import { useState } from 'react';
import { useIsSignedOut } from '@/api/auth/selectors';
import { useAppDispatch } from '@/core/store/hooks';
import { whenInDoubt } from '@/core/store/operation';
import { watchShopper } from '@/core/store/shopperChange';
import { addGiftCardToCart } from '@/features/cart/payment/operations';
import type { EnteredGiftCard } from '@/features/wallet/gift-cards/adding/AddGiftCardWithScanView';
import { addGiftCard, deleteGiftCard } from '@/features/wallet/gift-cards/operations';
import { useWhenBack } from '@/ui/screens/useWhenBack';

interface NewGiftCardOptions {
  /** Whether the number was scanned. */
  isCamera?: boolean;
  /** Returns to the checkout. */
  onPaying: () => void;
  /** The error if the card can't be saved in the wallet. */
  walletFailure: string;
  /** The error if a guest can't pay with the card. `reason` is the server's message. */
  cartFailure: (reason?: string) => string;
}

/** Pays with a gift card that was just entered. A customer's card is saved in the wallet first. */
export function useNewGiftCard({
  isCamera,
  onPaying,
  walletFailure,
  cartFailure,
}: NewGiftCardOptions) {
  const dispatch = useAppDispatch();
  const whenBack = useWhenBack();
  const isSignedOut = useIsSignedOut();
  const [isBusy, setIsBusy] = useState(false);
  const [enteredNumber, setEnteredNumber] = useState('');
  const [errorMessage, setErrorMessage] = useState('');

  const allowRetry = () => setIsBusy(false);
  const putOnCart = ({ number, pin }: EnteredGiftCard) =>
    dispatch(addGiftCardToCart({ giftCardNumber: number, giftCardPin: pin }));

  /** Returns an error message, or an empty text if the card was added. */
  async function payAtOnce(card: EnteredGiftCard): Promise<string> {
    const added = await whenInDoubt(putOnCart(card), allowRetry);
    return addGiftCardToCart.rejected.match(added)
      ? cartFailure(added.payload?.messageFromData)
      : '';
  }

  /** Returns an error message, or an empty text if the card was saved and has a balance. */
  async function saveInWallet(card: EnteredGiftCard): Promise<string> {
    const added = await whenInDoubt(dispatch(addGiftCard({ ...card, isCamera })), allowRetry);
    if (addGiftCard.rejected.match(added)) return walletFailure;
    const saved = added.payload?.find(({ number }) => number === card.number);
    if (!saved) return walletFailure;
    if (saved.balance === 0) {
      dispatch(deleteGiftCard(card.number));
      return 'Your current gift card balance is $0';
    }
    return '';
  }

  async function pay(card: EnteredGiftCard): Promise<boolean> {
    const hasLeft = watchShopper();
    setEnteredNumber(card.number);
    setErrorMessage('');
    setIsBusy(true);
    const failure = await (isSignedOut ? payAtOnce(card) : saveInWallet(card));
    if (failure) {
      setErrorMessage(failure);
      setIsBusy(false);
      return false;
    }
    // If a customer has left in the meantime, the card only stays in the wallet.
    whenBack(() => {
      if (!isSignedOut && !hasLeft()) putOnCart(card);
      onPaying();
    })();
    return true;
  }
  return { enteredNumber, errorMessage, isBusy, pay };
}
