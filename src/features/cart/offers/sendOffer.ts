import { askAgain } from '@/api/http/lostAnswer';
import { isRefusal } from '@/api/http/status';
import { CartApi } from '../api';
import { isListed } from './offerKeys';

/** Puts an offer onto the cart, or takes it off. When the answer is lost, the cart tells of it. */
export async function sendOffer(offerKey: string, isWanted: boolean) {
  const send = isWanted ? CartApi.addOfferToCart : CartApi.removeOfferFromCart;
  const result = await send(offerKey);
  if (!result.error || isRefusal(result.status)) return result;
  const present = await askAgain(CartApi.getCartInTurn);
  const isDone = present.data && isListed(offerKey, present.data.cartOffers) === isWanted;
  return isDone ? present : result;
}
