import { selectIsEmployee } from '@/api/account/selectors';
import { waitForAccountCustomer } from '@/api/auth/waiting';
import { HttpStatusCodes } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import { reasonOf } from '@/core/errors/reason';
import type { ServiceResult } from '@/core/errors/requestError';
import { failureToast } from '@/core/messages/toasts';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { selectReadStatus } from '@/core/store/reads';
import type { RootState } from '@/core/store/state';
import { CartApi } from '@/features/cart/api';
import { type CartRequest, notifyCaller } from '@/features/cart/callbacks';
import { baseKeyOf } from '@/features/cart/offers/offerKeys';
import { addOfferToCart } from '@/features/cart/offers/operations';
import { cartChange } from '@/features/cart/operations';
import { getOffersContent } from '@/features/content/documents/operations';
import { AccountOffersApi } from './api';
import { selectIsMissingOnCart, selectLacksContent } from './selectors';

export const getAccountOffers = operation('getAccountOffers', () =>
  AccountOffersApi.getAccountOffers(),
);

/** Loads the customer's offers and their content. Employees have no offers. */
export const getOffersData = operation(
  'getOffersData',
  async (_: undefined, { dispatch, getState, hasLeft }) => {
    // Guests have no offers either, and no account to wait for.
    if (!AuthService.isGuest) await waitForAccountCustomer(getState);
    const state = getState();
    if (state.account.customer && !selectIsEmployee(state) && !hasLeft()) {
      const { payload: offers } = await dispatch(getAccountOffers());
      const keys = Array.isArray(offers) ? offers.map(({ key }) => key) : [];
      if (keys.length > 0 && !hasLeft()) dispatch(getOffersContent({ payload: keys }));
    }
    return { data: undefined };
  },
);

/** Loads the offers again after a failure, and their content if it is missing. */
export const getAccountOffersAgain = operation(
  'getAccountOffersAgain',
  async (_: undefined, { dispatch, getState, hasLeft }) => {
    const { payload: offers } = await dispatch(getAccountOffers());
    const keys = Array.isArray(offers) ? offers.map(({ key }) => key) : [];
    if (keys.length > 0 && selectLacksContent(getState()) && !hasLeft()) {
      dispatch(getOffersContent({ payload: keys }));
    }
    return { data: undefined };
  },
);

const OF_ONE_OFFER = { resource: (offerKey: string) => `account offer ${offerKey}` };

/** Adds an offer to the cart. If the cart doesn't accept it, shows the reason. */
async function putOnCart(offerKey: string, { dispatch, getState, hasLeft }: OperationTools) {
  let reason = 'This offer could not be added to your cart';
  const onError = (told: string) => {
    reason = told;
  };
  await dispatch(addOfferToCart({ payload: offerKey, onError }));
  if (selectIsMissingOnCart(getState(), offerKey) && !hasLeft()) dispatch(failureToast(reason));
}

/** Activates an offer and then adds it to the cart, whatever its type. */
export const activateAccountOffer = operation(
  'activateAccountOffer',
  async (offerKey: string, tools) => {
    const result = await AccountOffersApi.activateAccountOffer(offerKey);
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
  (offerKey: string) => AccountOffersApi.deactivateAccountOffer(offerKey),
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
  async ({ payload, ...callbacks }: CartRequest<string>, { dispatch, getState, hasLeft }) => {
    const result = await CartApi.removeOfferFromCart(payload);
    if (result.status === HttpStatusCodes.NOT_MODIFIED) return result;
    notifyCaller(callbacks, result);
    if (!result.error && !hasLeft()) {
      // The cart can be changed before the customer's offers have loaded.
      const { wasAnswered } = selectReadStatus(getState(), getAccountOffers, undefined);
      if (!wasAnswered) await dispatch(getAccountOffers());
      if (!hasLeft()) await dispatch(deactivateAccountOffer(keyOnAccount(getState(), payload)));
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
