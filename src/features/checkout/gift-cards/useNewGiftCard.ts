import { useState } from 'react';
import { useIsGuest } from '@/api/auth/selectors';
import { useAppDispatch } from '@/core/store/hooks';
import { addGiftCardToCart } from '@/features/cart/payment/operations';
import type { EnteredGiftCard } from '@/features/wallet/gift-cards/adding/AddGiftCardWithScanView';
import { addGiftCard, deleteGiftCard } from '@/features/wallet/gift-cards/operations';
import { useWhenBack } from '@/ui/screens/useWhenBack';

interface NewGiftCardOptions {
  /** Whether the camera has read the number. */
  isCamera?: boolean;
  /** Leads back to the checkout. */
  onPaying: () => void;
  /** What to say when the card can't be saved in the wallet. */
  walletFailure: string;
  /** What to say when a guest's card can't pay, given the server's own words. */
  cartFailure: (reason?: string) => string;
}

/** Has a card pay that the shopper has just entered. A customer's goes into the wallet first. */
export function useNewGiftCard({
  isCamera,
  onPaying,
  walletFailure,
  cartFailure,
}: NewGiftCardOptions) {
  const dispatch = useAppDispatch();
  const whenBack = useWhenBack();
  const isGuest = useIsGuest();
  const [isBusy, setIsBusy] = useState(false);
  const [enteredNumber, setEnteredNumber] = useState('');
  const [errorMessage, setErrorMessage] = useState('');

  const putOnCart = ({ number, pin }: EnteredGiftCard) =>
    dispatch(addGiftCardToCart({ giftCardNumber: number, giftCardPin: pin }));

  /** Both give what has gone wrong; nothing once the card pays, or is about to. */
  async function payAsGuest(card: EnteredGiftCard): Promise<string> {
    const added = await putOnCart(card);
    return addGiftCardToCart.rejected.match(added)
      ? cartFailure(added.payload?.messageFromData)
      : '';
  }
  async function payAsCustomer(card: EnteredGiftCard): Promise<string> {
    const added = await dispatch(addGiftCard({ ...card, isCamera }));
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
    setEnteredNumber(card.number);
    setErrorMessage('');
    setIsBusy(true);
    const failure = await (isGuest ? payAsGuest(card) : payAsCustomer(card));
    if (failure) {
      setErrorMessage(failure);
      setIsBusy(false);
      return false;
    }
    // A customer who has cancelled meanwhile keeps the card for later.
    whenBack(() => {
      if (!isGuest) putOnCart(card);
      onPaying();
    })();
    return true;
  }
  return { enteredNumber, errorMessage, isBusy, pay };
}
