/*
 * Runs account actions against a sandbox server and checks the result through selectors, the
 * keychain or the sandbox's own records. A typical test signs in, waits for the account, makes the
 * sandbox delay, drop or fail a response, and then dispatches the action. The store is rebuilt for
 * each test, but the sign-in and the list of reports live outside it and are reset separately.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { getPaymentMethods, getPaymentMethodsConfig } from '@/api/payment-methods/operations';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { shopperForgotten } from '@/core/store/shopper';
import { dispatch } from '@/core/store/store';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { testStore } from '@/testing/store';
import { accounts, PASSWORD } from '../../../sandbox/accounts';
import { accountNewPassword } from './newPassword';
import {
  accountEditProfile,
  getAccountInfo,
  setAccountCurbsideVehicle,
  setAccountEGiftCardRewardsEnabled,
  setAccountHasLinkedAccount,
  setWalletEnhancedSecurity,
} from './operations';
import {
  selectAccountErrorMessage,
  selectAccountInfo,
  selectHasWalletSecurityEnabled,
  selectIsCvvValidationRequired,
  selectIsEmployee,
  selectMemberSinceString,
  selectPricingCustomerGroup,
  selectRestrictEmployeeShippingAddressEnabled,
  selectUserName,
  selectUserPayloadInfo,
} from './selectors';

const sandbox = testSandbox();
const orders = { onlineTotal: 2, orderDetails: {}, orderCurbsideVehicle: {} };
let app: ReturnType<typeof testStore>;

beforeEach(async () => {
  // The reducers for stores and orders return constants. The store number 101 comes back below as
  // `preferred_store`.
  app = testStore(
    { stores: () => ({ selectedStoreId: '101' }), orders: () => orders },
    { clearShopper: () => dispatch(shopperForgotten('userState')) },
  );
  // The sign-in isn't part of the store, so a new store alone would leave the previous test's
  // customer signed in.
  await AuthService.deleteAuth();
  // `detailsOf` takes the first matching report, so one left from an earlier test would be found
  // instead.
  globalThis.__reports = [];
});

/**
 * Signing in can finish before the account has arrived. This retries until the account is in the
 * store, and fails if it doesn't come in time.
 */
const loaded = () => vi.waitFor(() => expect(app.select(selectAccountInfo)).toBeTruthy());

test('selectors return defaults for a guest', async () => {
  await authenticateUser();
  expect(app.select(selectUserName)).toBe('Rewards');
  expect(app.select(selectUserPayloadInfo).emailAddress).toBeNull();
  expect(app.select(selectMemberSinceString)).toBe('');
  expect(app.select(selectPricingCustomerGroup)).toBe('default');
  expect(app.select(selectIsCvvValidationRequired)).toBe(true);
});

test('passes the customer’s details to outside services once the account is loaded', async () => {
  await signIn();
  await loaded();
  const reports = globalThis.__reports ?? [];
  const detailsOf = (wanted: string) => reports.find(({ call }) => call === wanted)?.details[0];
  // Compares the whole object, so an additional property fails the test too. The flags are the
  // strings "true" and "false", not booleans.
  expect(detailsOf('setUserProperties')).toEqual({
    digital_rewards_enabled: 'true',
    is_quorvel_employee: 'false',
    has_quorvel_prem_visa: 'true',
    has_quorvel_visa: 'true',
    preferred_store: '101',
    sscid: app.select(selectAccountInfo)?.sscId,
    visa_connected: 'true',
  });
  expect(detailsOf('setProfile')).toMatchObject({ email: CUSTOMERS.cardHolder });
  expect(app.select(selectUserName)).toBe('Casey C.');
});

test('shows employee prices and restricts addresses only while the employee is signed in', async () => {
  await signIn(CUSTOMERS.employee);
  await loaded();
  expect(app.select(selectIsEmployee)).toBe(true);
  expect(app.select(selectPricingCustomerGroup)).toBe('employee');
  expect(app.select(selectRestrictEmployeeShippingAddressEnabled)).toBe(true);
  await app.store.dispatch(authLogoutCustomer());
  expect(app.select(selectPricingCustomerGroup)).toBe('default');
  // Signs in a second customer in the same store, which shows that nothing of the employee's
  // status is carried over.
  await signIn(CUSTOMERS.new);
  await loaded();
  expect(app.select(selectPricingCustomerGroup)).toBe('default');
  expect(app.select(selectRestrictEmployeeShippingAddressEnabled)).toBe(false);
});

test('clears the payment settings after a sign-out', async () => {
  await signIn();
  await dispatch(getPaymentMethodsConfig());
  // A function, because the state has to be read again after the sign-out.
  const config = () => app.store.getState().paymentMethods.paymentMethodsConfig;
  // Proves that there is something to clear. Otherwise the check for null could pass without any
  // settings having been loaded.
  expect(config()?.storedPaymentMethods).toHaveLength(2);
  await dispatch(authLogoutCustomer());
  expect(config()).toBeNull();
});

test('ignores a response that was meant for the previous customer', async () => {
  await signIn();
  sandbox().trouble({ path: '/v5/payment/saved-payments', delay: 80 });
  // Not awaited, so that the sign-out overtakes the delayed response.
  const late = dispatch(getPaymentMethods());
  await dispatch(authLogoutCustomer());
  // The check must come after the late response, or it would pass before that could do any harm.
  await late;
  expect(app.store.getState().paymentMethods).toMatchObject({ paymentMethods: [], isPending: [] });
});

test('saves the profile, without a birthday if none was chosen', async () => {
  await signIn(CUSTOMERS.new);
  // "Month" is the text of an empty choice, and the account ends up with month 0.
  const form = { firstName: 'Norah', lastName: 'N', birthdayMonth: 'Month', birthdayDay: '' };
  await dispatch(accountEditProfile(form));
  expect(app.select(selectAccountInfo)).toMatchObject({ firstName: 'Norah', birthdayMonth: 0 });
});

test('reports that digital rewards are on even if the response was lost', async () => {
  await signIn(CUSTOMERS.new);
  sandbox().trouble({ path: '/v5/account/update-gift-card-rewards', drop: 'answer' });
  const onSuccess = vi.fn();
  await dispatch(setAccountEGiftCardRewardsEnabled({ payload: true, onSuccess }));
  expect(onSuccess).toHaveBeenCalledOnce();
  expect(app.select(selectAccountInfo)?.eGiftCardRewardsEnabled).toBe(true);
});

test('marks the card as no longer linked even if the response is lost', async () => {
  await signIn();
  // Reads the sandbox's record, not the app's copy. The same object is checked again after the
  // request, so this relies on the sandbox changing it in place.
  const account = accounts(sandbox().world).get(AuthService.customerId ?? '')?.record;
  expect(account?.hasLinkedAccount).toBe(true);
  sandbox().trouble({ path: '/v5/account/update-reze', drop: 'answer' });
  // `unwrap` makes the test fail if the action was rejected, which a plain dispatch would hide.
  await dispatch(setAccountHasLinkedAccount(false)).unwrap();
  expect(account?.hasLinkedAccount).toBe(false);
});

describe('an older response doesn’t undo a newer change', () => {
  const RED_VAN = { color: 'Red', type: 'Van' };
  const rename = (firstName: string) =>
    dispatch(accountEditProfile({ firstName, lastName: 'N', birthdayMonth: 1, birthdayDay: 1 }));

  // Runs after the outer setup, so the account is already loaded before a test makes responses
  // arrive out of order.
  beforeEach(async () => {
    await signIn(CUSTOMERS.new);
    await loaded();
  });

  test('when the account was loading while the name changed', async () => {
    sandbox().trouble({ path: '/v5/account', overtaken: true });
    // Starts before the rename but is awaited after it, so its response carries the older name.
    const load = dispatch(getAccountInfo());
    await rename('Nell');
    await load;
    expect(app.select(selectAccountInfo)?.firstName).toBe('Nell');
  });

  test('when it belongs to the first of two changes', async () => {
    sandbox().trouble({ path: '/v5/account*', method: 'POST', overtaken: true });
    // Both changes are under way at once. The first touches the name and the second the vehicle,
    // so losing either one shows up in the final check.
    const changes = [rename('Nan'), dispatch(setAccountCurbsideVehicle(RED_VAN))];
    const names = () =>
      [...accounts(sandbox().world).values()].map(({ record }) => record.firstName);
    // Waits until the sandbox has stored the new name, so the trouble is lifted only after the
    // first change has taken effect there.
    await vi.waitFor(() => expect(names()).toContain('Nan'));
    sandbox().clearTrouble();
    await Promise.all(changes);
    const both = { firstName: 'Nan', curbsideVehicle: RED_VAN };
    expect(app.select(selectAccountInfo)).toMatchObject(both);
  });
});

test('changes the password only with the current one, and even if the account can’t be reloaded', async () => {
  await signIn(CUSTOMERS.new);
  // The new password contains a character outside ASCII, so sending, storing and signing in are
  // tested with one as well.
  const wrong = { currentPassword: 'wrong', newPassword: 'Gipfel-☀-9' };
  // Without `unwrap`, the rejection doesn't throw, and the message can be read from the store.
  await dispatch(accountNewPassword(wrong));
  expect(app.select(selectAccountErrorMessage)).toContain('incorrect');
  await loaded();
  // Gives the action an entry to replace. The next test has none and expects that none is created.
  await Keychain.setItem(LocalStore.Credentials, 'the old one');
  // The password change itself succeeds, and just the account request fails. The email must still
  // be in the store afterwards.
  sandbox().trouble({ path: '/v5/account', status: 500 });
  await dispatch(accountNewPassword({ ...wrong, currentPassword: PASSWORD })).unwrap();
  expect(app.select(selectAccountInfo)?.email).toBe(CUSTOMERS.new);
  const stored = { email: CUSTOMERS.new, password: wrong.newPassword };
  expect(await Keychain.getItem(LocalStore.Credentials)).toBe(JSON.stringify(stored));
  // The old password must stop working, and the next line shows that the new one is accepted.
  await expect(signIn(CUSTOMERS.new)).rejects.toMatchObject({ status: 401 });
  await signIn(CUSTOMERS.new, wrong.newPassword);
});

test('doesn’t store a new password if fingerprint sign-in is off', async () => {
  await signIn('gwen.gifford@quorvel.example');
  await loaded();
  await dispatch(
    accountNewPassword({ currentPassword: PASSWORD, newPassword: 'Gipfel-9' }),
  ).unwrap();
  expect(await Keychain.getItem(LocalStore.Credentials)).toBeNull();
});

test('turns on wallet security even if the response is lost', async () => {
  await signIn();
  sandbox().trouble({ path: '/v5/account/enhanced-security', drop: 'answer' });
  const onSuccess = vi.fn();
  await dispatch(setWalletEnhancedSecurity({ payload: true, onSuccess }));
  expect(onSuccess).toHaveBeenCalledWith('action: true');
  // Retries, because the account may be updated after the action has already reported success.
  await vi.waitFor(() => expect(app.select(selectHasWalletSecurityEnabled)).toBe(true));
});

test('keeps the current account if reloading it fails', async () => {
  await signIn();
  await loaded();
  // Repeats the failure, so that a second attempt doesn't succeed either.
  sandbox().trouble({ path: '/v5/account', status: 500, times: 9 });
  await dispatch(getAccountInfo());
  expect(app.select(selectUserName)).toBe('Casey C.');
  // The error is recorded next to the old account and doesn't replace it, and loading has ended.
  expect(app.store.getState().account).toMatchObject({ isPending: false, error: { status: 500 } });
});
