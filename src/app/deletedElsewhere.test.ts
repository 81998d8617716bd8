/*
 * Checks what happens when the shopper uses something that has meanwhile been deleted on another
 * device. Each entry of THINGS loads one sort of thing into the store, deletes it behind the app's
 * back, and lists what can be pressed. One test runs every press: deleting again counts as done,
 * the rest must fail, and either way the thing must vanish from the page.
 */
import { beforeEach, expect, test } from 'vitest';
import { AddressesApi } from '@/api/addresses/api';
import { addAddress, deleteAddress, updateAddress } from '@/api/addresses/operations';
import { PaymentMethodsApi } from '@/api/payment-methods/api';
import { deletePaymentMethod, getPaymentMethods } from '@/api/payment-methods/operations';
import { AuthService } from '@/api/session/AuthService';
import { dispatch, getState } from '@/core/store/store';
import { CardPaymentsApi } from '@/features/card-bill/api';
import { setUpAutoPaySubmit, setUpAutoPayVerify } from '@/features/card-bill/autoPayOperations';
import { AutoPaymentTypes, CardFundingAccountModel } from '@/features/card-bill/models';
import {
  deleteFundingAccount,
  getFundingAccounts,
  makePayment,
} from '@/features/card-bill/operations';
import {
  updateCartBillingAddress,
  updateCartShippingAddress,
} from '@/features/cart/addresses/operations';
import { removeCartItem, updateCartItem } from '@/features/cart/lines/operations';
import { getCart } from '@/features/cart/operations';
import { RegistryApi } from '@/features/registry/api';
import { getAccountRegistries, getRegistryById } from '@/features/registry/loading';
import {
  deleteRegistry,
  deleteRegistryItem,
  editRegistryDetails,
  markRegistryItemAsPurchased,
  updateRegistryItem,
} from '@/features/registry/operations';
import { SavedListApi } from '@/features/saved-lists/api';
import {
  deleteSavedList,
  deleteSavedListItem,
  getSavedListItems,
  getSavedLists,
  renameSavedList,
} from '@/features/saved-lists/operations';
import { GiftCardsApi } from '@/features/wallet/gift-cards/api';
import { deleteGiftCard, getGiftCards } from '@/features/wallet/gift-cards/operations';
import { HOME } from '@/testing/address';
import { testApp } from '@/testing/app';
import { fillReadyCart } from '@/testing/readyCart';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { cartOf } from '../../sandbox/cart/cart';
import { registries } from '../../sandbox/registries/registries';

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

/**
 * Serves both as the customer id in the sandbox and as the first part of the email address used to
 * sign in.
 */
const CUSTOMER = 'casey.cardwell';
const WEDDING = 'rowan-wedding';
const LIST = 'l2';
const SEVEN = { requestedQuantity: 7 };

beforeEach(async () => {
  await AuthService.deleteAuth();
  app = testApp();
  // The shopper gets every registry, so that a press fails because the thing is gone and not
  // because it belongs to someone else. Both this and the cart are set up before signing in, so
  // the app can't load the older state.
  for (const registry of registries(sandbox().world).values()) registry.ownerId = CUSTOMER;
  fillReadyCart(sandbox().world, CUSTOMER);
  await signIn(`${CUSTOMER}@quorvel.example`);
  await app.rest();
});

/**
 * Resolves to the final action of the operation, whose type tells whether it was fulfilled or
 * rejected.
 */
type Press = (id: string) => Promise<{ type: string }>;

interface Thing {
  /**
   * Puts at least one thing into the store. The test stops if nothing is shown afterwards.
   */
  load: () => Promise<unknown>;
  /** The ids that the pages show. */
  shown: () => string[];
  /** Deletes it without telling the app. */
  removeElsewhere: (id: string) => unknown;
  /** What the shopper can do with it. To delete it again counts as done, everything else fails. */
  presses: Record<string, Press>;
}

/**
 * The same details serve the review and the submission of AutoPay, so only the account can make
 * them fail.
 */
const autoPayFrom = (fundingAccountIdentifier: string) => ({
  cardId: 'card-3307',
  fundingAccountIdentifier,
  paymentType: AutoPaymentTypes.MINIMUM,
  amount: 0,
  acceptedTerms: true,
});

const THINGS: Record<string, Thing> = {
  'a saved address': {
    // The cart is loaded too, because two of the presses set its addresses.
    async load() {
      await dispatch(addAddress(HOME));
      await dispatch(getCart());
    },
    shown: () => getState().addresses.ids,
    removeElsewhere: AddressesApi.deleteAddress,
    presses: {
      delete: (id) => dispatch(deleteAddress(id)),
      // Changes the city, so that the edit differs from the address that was saved.
      edit: (id) => dispatch(updateAddress({ ...HOME, addressId: id, city: 'Boone' })),
      'ship to': (id) => dispatch(updateCartShippingAddress(id)),
      'bill to': (id) => dispatch(updateCartBillingAddress(id)),
    },
  },
  'a payment method': {
    load: () => dispatch(getPaymentMethods()),
    shown: () => getState().paymentMethods.paymentMethods.map(({ id }) => id),
    removeElsewhere: PaymentMethodsApi.deletePaymentMethod,
    presses: { delete: (id) => dispatch(deletePaymentMethod(id)) },
  },
  'a gift card': {
    load: () => dispatch(getGiftCards()),
    // Gift cards go by their number here, since that is what the delete operation takes.
    shown: () => Object.values(getState().giftCards.entities).map(({ number }) => number),
    removeElsewhere: GiftCardsApi.deleteGiftCard,
    presses: { delete: (id) => dispatch(deleteGiftCard(id)) },
  },
  'a bank account': {
    async load() {
      // Saved through the API, so the store learns of the account only from the read that follows.
      await CardPaymentsApi.saveFundingAccount({
        routingNumber: '021000021',
        accountNumber: '5551234',
        depositType: 'SAVINGS',
      });
      await dispatch(getFundingAccounts());
    },
    shown: () =>
      getState().bankPayments.fundingAccounts.map((account) => account.fundingAccountIdentifier),
    removeElsewhere: CardPaymentsApi.deleteFundingAccount,
    presses: {
      delete: (id) => dispatch(deleteFundingAccount({ payload: id })),
      'pay from'(id) {
        // The page would pass on the whole account, but the id is enough to name the one that is
        // gone.
        const fundingAccount = CardFundingAccountModel({ fundingAccountIdentifier: id });
        // The day of payment is far ahead, so it can't be in the past when the test runs.
        const payment = { cardId: 'card-3307', amount: 35, effectiveDate: '2099-01-15' };
        return dispatch(makePayment({ payload: { ...payment, fundingAccount } }));
      },
      'review AutoPay from': (id) => dispatch(setUpAutoPayVerify({ payload: autoPayFrom(id) })),
      'set up AutoPay from': (id) => dispatch(setUpAutoPaySubmit({ payload: autoPayFrom(id) })),
    },
  },
  'a list': {
    async load() {
      const registrant = { email: '', firstName: '', lastName: '' };
      // The list is made on the server first and then read, which puts it among the ids in the
      // store.
      await SavedListApi.makeSavedList({ name: 'Trip', description: '', registrant });
      await dispatch(getSavedLists());
    },
    shown: () => getState().savedList.savedListIds,
    removeElsewhere: SavedListApi.deleteSavedList,
    presses: {
      delete: (id) => dispatch(deleteSavedList({ payload: id })),
      'delete from': (id) =>
        dispatch(deleteSavedListItem({ payload: { savedListId: id, itemId: 'any' } })),
      rename: (id) =>
        dispatch(renameSavedList({ payload: { savedListId: id, name: 'Lake', description: '' } })),
    },
  },
  'an item of a list': {
    load: () => dispatch(getSavedListItems(LIST)),
    // If the list was never loaded this is empty, and the test then stops at its check of the id.
    shown: () => getState().savedList.savedListItemIds[LIST] ?? [],
    removeElsewhere: (itemId) => SavedListApi.deleteSavedListItem({ savedListId: LIST, itemId }),
    presses: {
      delete: (itemId) => dispatch(deleteSavedListItem({ payload: { savedListId: LIST, itemId } })),
    },
  },
  'a registry': {
    async load() {
      await dispatch(getAccountRegistries(undefined));
      // Loads the details of the last registry, the same one that the test picks from shown(). The
      // account's list has to come first, since the id is taken from it.
      await dispatch(getRegistryById(getState().registry.accountRegistryIds.at(-1) ?? ''));
    },
    shown: () => getState().registry.accountRegistryIds,
    removeElsewhere: RegistryApi.deleteRegistry,
    presses: {
      delete: (id) => dispatch(deleteRegistry({ payload: id })),
      edit: (registryId) =>
        dispatch(editRegistryDetails({ payload: { registryId, updates: { name: 'Ours' } } })),
      'edit the items of': (registryId) =>
        dispatch(updateRegistryItem({ payload: { registryId, itemId: 'any', updates: SEVEN } })),
    },
  },
  'an item of a registry': {
    load: () => dispatch(getRegistryById(WEDDING)),
    shown: () => getState().registry.registryItemIds[WEDDING] ?? [],
    // The registry itself stays, so the presses below fail, or count as done, because of the item
    // alone.
    removeElsewhere: (itemId) => RegistryApi.deleteRegistryItem({ registryId: WEDDING, itemId }),
    presses: {
      delete: (itemId) =>
        dispatch(deleteRegistryItem({ payload: { registryId: WEDDING, itemId } })),
      edit: (itemId) =>
        dispatch(updateRegistryItem({ payload: { registryId: WEDDING, itemId, updates: SEVEN } })),
      'mark as purchased'(lineItemId) {
        const updates = { lineItemId, amountPurchased: 1, firstName: 'Ada', lastName: 'Aunt' };
        return dispatch(markRegistryItemAsPurchased({ payload: { registryId: WEDDING, updates } }));
      },
    },
  },
  'a product in the cart': {
    load: () => dispatch(getCart()),
    shown: () => getState().cart.itemIds,
    // Edits the sandbox's cart directly and keeps the other products. It returns nothing, which
    // the test's await accepts as well.
    removeElsewhere(id) {
      const cart = cartOf(sandbox().world, CUSTOMER);
      cart.items = cart.items.filter(({ itemId }) => itemId !== id);
    },
    presses: {
      delete: (id) => dispatch(removeCartItem({ payload: id })),
      'change the quantity of': (itemId) => dispatch(updateCartItem({ itemId, quantity: 3 })),
    },
  },
};

// Makes one test for each press of each thing, 22 in all.
test.each(
  Object.entries(THINGS).flatMap(([name, { presses }]) =>
    Object.keys(presses).map((press) => [press, name]),
  ),
)('%s %s that another phone has deleted: it disappears', async (press = '', name = '') => {
  const { load, shown, removeElsewhere, presses } = THINGS[name] as Thing;
  await load();
  await app.rest();
  // The last one shown, which is the one just added where new things go to the end. It is '' if
  // the page shows nothing.
  const id = shown().at(-1) ?? '';
  // Without this check an empty page would pass the last expectation, as it doesn't contain the id
  // either.
  expect(id).not.toBe('');
  await removeElsewhere(id);
  // A press that isn't found gives undefined here, and the next line then fails instead of passing
  // unnoticed.
  const end = await presses[press]?.(id);
  // The prefix also covers 'delete from' a list: if the whole list is gone, so is the item, and
  // the shopper has what they wanted.
  expect(end?.type).toMatch(press.startsWith('delete') ? /fulfilled$/ : /rejected$/);
  // The page may be corrected by reads that outlast the operation, so they have to finish first.
  await app.rest();
  expect(shown()).not.toContain(id);
});
