import { selectIsEmployee } from '@/api/account/selectors';
import { selectIsCustomer } from '@/api/auth/selectors';
import { waitForAccountCustomer } from '@/api/auth/waiting';
import { HttpStatusCodes } from '@/api/http/status';
import { reasonOf } from '@/core/errors/reason';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { failureToast } from '@/core/messages/toasts';
import {
  notify,
  type OperationTools,
  operation,
  type Request,
  untilSettled,
} from '@/core/store/operation';
import { selectReadStatus } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { CartApi } from '@/features/cart/api';
import { type CartRequest, notifyCaller } from '@/features/cart/callbacks';
import { baseKeyOf } from '@/features/cart/offers/offerKeys';
import { addOfferToCart } from '@/features/cart/offers/operations';
import { cartChange } from '@/features/cart/operations';
import { getOffersContent } from '@/features/content/documents/operations';
import { AccountOffersApi } from './api';
import { selectIsMissingOnCart } from './selectors';

export const getAccountOffers = operation('getAccountOffers', () =>
  AccountOffersApi.getAccountOffers(),
);

/** Loads the content of all offers. Returns whether none is missing because a request failed. */
async function loadContent({ dispatch, getState, hasLeft }: OperationTools): Promise<boolean> {
  const keys = getState().offers.accountOfferIds;
  if (keys.length === 0 || hasLeft()) return true;
  const answer = await dispatch(getOffersContent({ payload: keys }));
  return getOffersContent.fulfilled.match(answer) && !answer.payload.isIncomplete;
}

/**
 * Loads the customer's offers and their content. Fails if either is missing, because offers can't
 * be shown without their content. Guests and employees have no offers.
 */
export const getOffersData = operation('getOffersData', async (_: undefined, tools) => {
  const { dispatch, getState, hasLeft } = tools;
  await waitForAccountCustomer(getState);
  const isEligible = selectIsCustomer(getState()) && !selectIsEmployee(getState());
  if (!isEligible || hasLeft()) return {};
  const offers = await dispatch(getAccountOffers());
  const hasContent = await loadContent(tools);
  const isComplete = getAccountOffers.fulfilled.match(offers) && hasContent;
  return isComplete ? {} : { error: HttpErrorResponseModel() };
});

const OF_ONE_OFFER = { resource: (offerKey: string) => `account offer ${offerKey}` };

/** Adds an offer to the cart. If the cart doesn't accept it, shows the reason. */
async function putOnCart(offerKey: string, { dispatch, getState, hasLeft }: OperationTools) {
  let reason = 'This offer could not be added to your cart';
  const onError = (told: string) => {
    reason = told || reason;
  };
  const addition = dispatch(addOfferToCart({ payload: offerKey, onError }));
  addition.then(() => {
    if (selectIsMissingOnCart(getState(), offerKey) && !hasLeft()) dispatch(failureToast(reason));
  });
  await untilSettled(addition);
}

/** Activates an offer and then adds it to the cart, whatever its type. */
export const activateAccountOffer = operation(
  'activateAccountOffer',
  async (offerKey: string, tools) => {
    const result = await AccountOffersApi.activateAccountOffer(offerKey, tools);
    if (!result.error && !tools.hasLeft()) await putOnCart(offerKey, tools);
    return result;
  },
  {
    ...OF_ONE_OFFER,
    // Ignore a second tap.
    condition: (_, { getState }) => !getState().offers.isPendingActivateOfferAction,
  },
);

export const deactivateAccountOffer = operation(
  'deactivateAccountOffer',
  (offerKey: string, tools) => AccountOffersApi.deactivateAccountOffer(offerKey, tools),
  OF_ONE_OFFER,
);

/**
 * The customer's key for an offer on the cart. One of the two keys may end in a number that the
 * other lacks.
 */
function keyOnAccount({ offers }: RootState, keyOnCart: string): string {
  const keys = offers.accountOfferIds;
  if (keys.includes(keyOnCart)) return keyOnCart;
  return keys.find((key) => baseKeyOf(key) === baseKeyOf(keyOnCart)) ?? keyOnCart;
}

/**
 * Removes an offer from the cart, and deactivates it so that it is available again. `payload` is
 * the offer's key on the cart.
 */
export const removeOfferFromCart = cartChange(
  'removeOfferFromCart',
  async ({ payload, ...callbacks }: CartRequest<string>, tools) => {
    const { dispatch, getState, hasLeft } = tools;
    const result = await CartApi.removeOfferFromCart(payload, tools);
    if (result.status === HttpStatusCodes.NOT_MODIFIED) return result;
    notifyCaller(callbacks, result);
    if (!result.error && !hasLeft()) {
      // The cart can be changed before the customer's offers have loaded.
      const { wasAnswered } = selectReadStatus(getState(), getAccountOffers, undefined);
      if (!wasAnswered) await dispatch(getAccountOffers());
      const key = keyOnAccount(getState(), payload);
      if (!hasLeft()) await untilSettled(dispatch(deactivateAccountOffer(key)));
    }
    return result;
  },
);

/** Gives the customer offers or removes one. Only for developers. */
const allotment = <Payload>(type: string, send: (payload: Payload) => Promise<ServiceResult>) =>
  operation(
    type,
    async ({ payload, onSuccess, onError }: Request<Payload, [], [reason: string]>) => {
      const result = await send(payload);
      if (result.error) notify(onError, reasonOf(result.error));
      else notify(onSuccess);
      return result;
    },
  );

export const createAccountOffer = allotment(
  'createAccountOffer',
  AccountOffersApi.createAccountOffers,
);
export const deleteAccountOffer = allotment(
  'deleteAccountOffer',
  AccountOffersApi.deleteAccountOffer,
);
