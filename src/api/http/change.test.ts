/*
 * Loses requests and answers on purpose, and checks that the app still reports what became of each
 * change. Most tests dispatch real operations against the sandbox, with a signed-in customer and a
 * freshly loaded store. The last two call `change` directly with stubbed tools and data.
 * Interceptors are ejected within the test that adds them, because `httpClient` is shared.
 */
import { AxiosError } from 'axios';
import { beforeEach, expect, test, vi } from 'vitest';
import { accountNewPassword } from '@/api/account/newPassword';
import { accountEditProfile, getAccountInfo } from '@/api/account/operations';
import { addAddress, deleteAddress, getAddresses, updateAddress } from '@/api/addresses/operations';
import { deletePaymentMethod, getPaymentMethods } from '@/api/payment-methods/operations';
import { enrollUser } from '@/api/registration/operations';
import { AuthService } from '@/api/session/AuthService';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { selectHasConnectionError } from '@/core/errors/slice';
import { selectToast } from '@/core/messages/toasts';
import { changeShopper } from '@/core/store/shopperChange';
import { dispatch, getState } from '@/core/store/store';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { testStore } from '@/testing/store';
import { accounts, PASSWORD } from '../../../sandbox/accounts';
import { change } from './change';
import { httpClient } from './client';
import { setupInterceptors } from './interceptors';

shortenWaits();
const sandbox = testSandbox();
setupInterceptors({ dispatch });

beforeEach(async () => {
  testStore({ stores: () => ({ selectedStoreId: '' }) });
  await AuthService.deleteAuth();
  const casey = accounts(sandbox().world).get('casey.cardwell');
  if (casey) casey.password = PASSWORD;
  await signIn(CUSTOMERS.cardHolder);
  // The cases below take the IDs of an address and a payment method from the store, so both lists
  // must be loaded first.
  await Promise.all([
    dispatch(getAccountInfo()),
    dispatch(getAddresses()),
    dispatch(getPaymentMethods()),
  ]);
});

const HOME = {
  firstName: 'Zoë',
  lastName: "O'Brien-Núñez",
  address1: '5 Élysée Way #4',
  address2: '',
  city: "Coeur d'Alene",
  stateCode: 'ID',
  postalCode: '83814',
  phoneNumber: '(612) 555-0123',
};
const firstAddress = () => getState().addresses.ids[0] ?? '';
const firstPayment = () => getState().paymentMethods.paymentMethods[0]?.id ?? '';
const newPassword = { currentPassword: PASSWORD, newPassword: 'Gipfel-☀-9' };

/**
 * Each key is the method and path of the request to disturb, with `*` in place of an ID. The
 * values are functions, so that IDs are read after `beforeEach` has loaded them.
 */
const CHANGES: Record<string, () => Promise<{ type: string }>> = {
  'POST /v5/account': () =>
    dispatch(
      accountEditProfile({ firstName: 'Zoë', lastName: 'C', birthdayMonth: '', birthdayDay: 3 }),
    ),
  'PUT /v5/account/password': () => dispatch(accountNewPassword(newPassword)),
  'POST /v5/account/addresses': () => dispatch(addAddress(HOME)),
  'PUT /v5/account/addresses/*': () =>
    dispatch(updateAddress({ ...HOME, addressId: firstAddress() })),
  'DELETE /v5/account/addresses/*': () => dispatch(deleteAddress(firstAddress())),
  'DELETE /v5/payment/saved-payments/*': () => dispatch(deletePaymentMethod(firstPayment())),
};

test.each(Object.entries(CHANGES))(
  '%s reports the true outcome when the connection breaks',
  async (request, make) => {
    const [method = '', path = ''] = request.split(' ');
    // A lost request leaves the server unchanged, so the operation has to fail. When only the
    // answer is lost, the server has already made the change, so the same operation has to
    // succeed.
    sandbox().trouble({ method, path, drop: 'request' });
    expect((await make()).type).toMatch(/rejected$/);
    sandbox().trouble({ method, path, drop: 'answer' });
    expect((await make()).type).toMatch(/fulfilled$/);
  },
);

test('says when it can’t tell whether the password has changed, and finds out on the next attempt', async () => {
  sandbox().trouble({ path: '/v5/account/password', drop: 'answer' });
  // The lost answer is checked by signing in, so the outcome stays unknown while sign-ins fail.
  // The first operation isn't awaited, because the toast appears while it is still in doubt.
  sandbox().trouble({ path: '/v5/auth/login', status: 503, times: 4 });
  dispatch(accountNewPassword(newPassword));
  await vi.waitFor(() => expect(selectToast(getState())?.message).toContain('can’t tell'));
  // The server now refuses the old password, because the first attempt had changed it.
  expect((await dispatch(accountNewPassword(newPassword))).type).toMatch(/fulfilled$/);
});

const signUp = {
  firstName: 'Ira',
  lastName: 'Inlet',
  email: 'ira@quorvel.example',
  password: PASSWORD,
  optin: false,
};

const CHECKED_BY_SIGNING_IN: [path: string, make: () => Promise<unknown>][] = [
  ['password', () => dispatch(accountNewPassword(newPassword))],
  ['enroll', () => dispatch(enrollUser({ payload: signUp }))],
];

test.each(CHECKED_BY_SIGNING_IN)(
  'checks a lost change with a single sign-in, because too many attempts lock the account: %s',
  async (path, make) => {
    sandbox().trouble({ path: `/v5/account/${path}`, drop: 'request' });
    // Passes requests on unchanged and counts those to the login path. The sign-in in `beforeEach`
    // is over by now, so it doesn't count.
    const signIns = vi.fn((request) => request);
    const interceptor = httpClient.interceptors.request.use(signIns, null, {
      runWhen: ({ url }) => Boolean(url?.endsWith('/auth/login')),
    });
    await make();
    httpClient.interceptors.request.eject(interceptor);
    expect(signIns).toHaveBeenCalledOnce();
  },
);

test.each(CHECKED_BY_SIGNING_IN)(
  'shows no timeout alert if the sign-in that checks a change times out: %s',
  async (path, make) => {
    sandbox().trouble({ path: `/v5/account/${path}`, drop: 'request' });
    const interceptor = httpClient.interceptors.request.use((request) => {
      if (!request.url?.endsWith('/auth/login')) return request;
      // Axios reports its own timeouts with this code. Rejecting in the adapter keeps the request
      // off the network, but the response interceptors still see the failure.
      const timeout = new AxiosError('Timeout', AxiosError.ECONNABORTED, request);
      return { ...request, adapter: () => Promise.reject(timeout) };
    });
    make();
    await vi.waitFor(() => expect(selectToast(getState())?.icon).toBe('info'));
    httpClient.interceptors.request.eject(interceptor);
    expect(selectHasConnectionError(getState())).toBe(false);
  },
);

test('doesn’t look for a change in the next shopper’s data', async () => {
  const refused = { error: HttpErrorResponseModel({ status: 500 }), status: 500 };
  const result = await change(
    { hasLeft: () => false, tellDoubt: vi.fn(), handOver: vi.fn() },
    {
      what: ['deletion'],
      async send() {
        // From here on the attempt's own `hasLeft` is true. The one in the tools stays false, but
        // `change` only asks that before it starts. `find` would report success for whatever
        // `read` returns, so getting `refused` back proves that nothing was looked up.
        changeShopper();
        return refused;
      },
      read: async () => ({ data: [] }),
      find: () => 'deleted',
    },
  );
  expect(result).toBe(refused);
});

test('notices that the last attempt has worked when the server has nothing left to change', async () => {
  const tools = {
    hasLeft: () => false,
    tellDoubt: vi.fn(),
    // Never settles, so the first attempt can't return a result once the second one has replaced
    // it.
    handOver: () => new Promise<never>(() => {}),
  };
  let held = '';
  const make = (send: () => Promise<ServiceResult<string>>) =>
    change(tools, {
      what: ['name'],
      value: 'Zoë',
      send,
      read: async () => ({ data: { name: held } }),
      find: ({ name }) => name,
    });
  make(async () => ({ error: HttpErrorResponseModel({ hasTimedOut: true }) }));
  await vi.waitFor(() => expect(tools.tellDoubt).toHaveBeenCalled());
  // Acts as if the timed-out attempt got through just before this one: the value is there, and the
  // server answers 304 without data. As the attempt is a repeated one, `checkResult` doesn't take
  // that as clear, looks again and returns the name that `find` reads.
  const again = await make(async () => {
    held = 'Zoë';
    return { status: 304 };
  });
  expect(again.data).toBe('Zoë');
});
