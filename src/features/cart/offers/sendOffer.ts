import { askAgain } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import { CartApi } from '../api';
import { isListed } from './offerKeys';

/** Adds an offer to the cart or removes it. If the response is lost, loads the cart to check. */
export async function sendOffer(offerKey: string, isWanted: boolean) {
  const send = isWanted ? CartApi.addOfferToCart : CartApi.removeOfferFromCart;
  const result = await send(offerKey);
  if (!result.error || isRefusal(result.status)) return result;
  const present = await askAgain(CartApi.getCartInTurn);
  const isDone = present.data && isListed(offerKey, present.data.cartOffers) === isWanted;
  return isDone ? present : result;
}
