import { beforeEach, expect, test, vi } from 'vitest';
import { addAddress, getAddresses } from '@/api/addresses/operations';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { dispatch, getState } from '@/core/store/store';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { testStore } from '@/testing/store';
import { httpClient } from './client';

shortenWaits();
const sandbox = testSandbox();

/**
 * Carries out the next change only after the app has given up. The simulated browser supports no
 * request timeouts, so Node sends the change.
 */
function makeLate(method: string, path: string) {
  sandbox().trouble({ method, path, late: 60_000 });
  const interceptor = httpClient.interceptors.request.use((request) => {
    if (request.method?.toUpperCase() !== method) return request;
    httpClient.interceptors.request.eject(interceptor);
    return { ...request, adapter: 'http', timeout: 4_900 };
  });
}

beforeEach(async () => {
  testStore({ stores: () => ({ selectedStoreId: '' }) });
  await AuthService.deleteAuth();
  await signIn(CUSTOMERS.cardHolder);
  await dispatch(getAddresses());
});

const HOME = {
  firstName: 'Zoë',
  lastName: 'Oakes',
  address1: '5 Mill Way',
  address2: '',
  city: 'Ames',
  stateCode: 'IA',
  postalCode: '50010',
  phoneNumber: '(612) 555-0123',
};
const homes = () =>
  Object.values(getState().addresses.entities).filter(({ city }) => city === HOME.city);

const at = (address1: string) => addAddress({ ...HOME, address1 });
const countOf = (line: string) => homes().filter(({ address1 }) => address1 === line).length;
const isInDoubt = () =>
  vi.waitFor(() => expect(selectToast(getState())?.message).toContain('could not confirm'));

test('a change that is made after the timeout is in doubt until it is found', async () => {
  makeLate('POST', '/v5/account/addresses');
  const change = dispatch(at('5 Mill Way'));
  await isInDoubt();
  expect(getState().addresses.isPending).toEqual([]);
  sandbox().clearTrouble();
  expect((await change).type).toMatch(/fulfilled$/);
  expect(selectToast(getState())).toBeNull();
  await dispatch(getAddresses());
  expect(countOf('5 Mill Way')).toBe(1);
});

test('another attempt finds the change that the first one made', async () => {
  makeLate('POST', '/v5/account/addresses');
  dispatch(at('6 Mill Way'));
  await isInDoubt();
  const second = dispatch(at('6 Mill Way'));
  sandbox().clearTrouble();
  expect((await second).type).toMatch(/fulfilled$/);
  await dispatch(getAddresses());
  expect(countOf('6 Mill Way')).toBe(1);
});
