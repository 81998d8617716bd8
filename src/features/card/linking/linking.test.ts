import { beforeEach, expect, test, vi } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { selectHasConnectedQuorvelVisa } from '@/api/account/selectors';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { authLogoutCustomer } from '@/api/auth/operations';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { selectToast } from '@/core/messages/toasts';
import type { RootState } from '@/core/store/state';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { HARPER, NORA } from '@/testing/linkForms';
import { testSandbox } from '@/testing/sandbox';
import { signIn, simulateRestart, storedWhenSending } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { accounts } from '../../../../sandbox/accounts';
import { bank } from '../../../../sandbox/bank/bank';
import type { LinkForm } from './api';
import { linkCustomerWithCardAccount, linkOverwriteCustomerWithCardAccount } from './operations';
import {
  LinkingVisaErrorTypeEnum,
  selectHasErrorOnLinking,
  selectHasOverwriteFailed,
  selectLinkingErrorType,
  selectRefusedLinkForm,
} from './selectors';
import { clearBankCustomersState } from './slice';

shortenWaits();
const sandbox = testSandbox();
const LINK = '/v5/quorvel-cards/customer/link';
let app: ReturnType<typeof testApp>;

const select = <T>(selector: (state: RootState) => T) => selector(app.store.getState());
const holder = (name: string) => bank(sandbox().world).find(({ firstName }) => firstName === name);
const error = () => select(selectLinkingErrorType);

beforeEach(async () => {
  app = testApp();
  for (const one of ['Harper', 'Nora']) {
    const held = holder(one);
    if (held) held.linkedTo = one === 'Nora' ? 'nora.before' : undefined;
  }
  const record = accounts(sandbox().world).get('harper.hollis')?.record;
  Object.assign(record ?? {}, { hasQuorvelVisa: false, hasLinkedAccount: false });
});

const linkAs = async (who: string, payload: LinkForm = HARPER) => {
  await signIn(`${who}@quorvel.example`);
  await app.rest();
  return dispatch(linkCustomerWithCardAccount({ payload }));
};

test('updates the account after linking a card, and doesn’t keep the personal data', async () => {
  await linkAs('harper.hollis');
  await app.rest();
  expect(holder('Harper')?.linkedTo).toBe('harper.hollis');
  expect(app.store.getState().account.customer).toMatchObject({
    hasQuorvelVisa: true,
    hasLinkedAccount: true,
  });
  expect(JSON.stringify(app.store.getState())).not.toContain(HARPER.date);
});

test.each(['answer', 'request'] as const)(
  'asks the bank whether the card was linked when the %s is lost',
  async (drop) => {
    sandbox().trouble({ path: LINK, drop });
    await linkAs('harper.hollis');
    expect(select(selectHasErrorOnLinking)).toBe(drop === 'request');
    expect(holder('Harper')?.linkedTo).toBe(drop === 'request' ? undefined : 'harper.hollis');
  },
);

test('finds out on the next attempt that the card was linked late', async () => {
  sandbox().trouble({ path: LINK, status: 504, late: 60_000 });
  linkAs('harper.hollis');
  await vi.waitFor(() =>
    expect(select(selectToast)?.message).toBe('We could not confirm that your card is linked.'),
  );
  sandbox().clearTrouble();
  await dispatch(linkCustomerWithCardAccount({ payload: HARPER }));
  expect(select(selectHasErrorOnLinking)).toBe(false);
  expect(select(selectToast)).toBeNull();
});

test('shows the card after a restart when the app was closed while the bank linked it', async () => {
  const stored = storedWhenSending('customer/link');
  sandbox().trouble({ path: '/v5/account/*', method: 'PUT', status: 500, times: 99 });
  linkAs('harper.hollis');
  await vi.waitFor(() => expect(holder('Harper')?.linkedTo).toBe('harper.hollis'));
  await simulateRestart({ stored });
  sandbox().clearTrouble();
  app = testApp();
  await authenticateUser();
  await dispatch(getAccountInfo());
  await app.rest();
  expect(select(selectHasConnectedQuorvelVisa)).toBe(true);
});

test('links another account’s card only after the shopper has confirmed it', async () => {
  await linkAs('nora.newell', NORA);
  expect(error()).toBe(LinkingVisaErrorTypeEnum.ALREADY_LINKED);
  expect(select(selectRefusedLinkForm)).toEqual(NORA);
  expect(holder('Nora')?.linkedTo).toBe('nora.before');

  sandbox().trouble({ path: LINK, status: 400 });
  await dispatch(linkOverwriteCustomerWithCardAccount({ payload: NORA }));
  expect(select(selectHasOverwriteFailed)).toBe(true);
  expect(select(selectRefusedLinkForm)).toBeNull();

  await dispatch(linkOverwriteCustomerWithCardAccount({ payload: NORA }));
  expect(select(selectHasErrorOnLinking)).toBe(false);
  expect(holder('Nora')?.linkedTo).toBe('nora.newell');
});

test('keeps only the form of the last failed attempt, and deletes it when the customer signs out', async () => {
  await linkAs('harper.hollis', { ...NORA, middleInitial: 'Q' });
  await dispatch(linkCustomerWithCardAccount({ payload: { ...HARPER, lastName: 'Holis' } }));
  expect(select(selectRefusedLinkForm)).toEqual({ ...HARPER, lastName: 'Holis' });
  await dispatch(authLogoutCustomer());
  expect(JSON.stringify(app.store.getState())).not.toContain(HARPER.date);
});

test.each([
  [{ detail: 'Sorry: CUSTOMER Already Linked, customer match not found' }, 'ALREADY_LINKED'],
  [{ detail: 'Customer match not found.' }, 'MATCH_NOT_FOUND'],
  [{ title: 'customer already linked' }, 'GENERIC_ERROR'],
  [undefined, 'GENERIC_ERROR'],
] as const)('the response %j results in the error %s', (data, kind) => {
  const { rejected } = linkCustomerWithCardAccount;
  const failure = HttpErrorResponseModel({ raw: { data } });
  dispatch(rejected(null, '', { payload: HARPER }, failure, {}));
  expect(select(selectHasErrorOnLinking)).toBe(true);
  expect(error()).toBe(LinkingVisaErrorTypeEnum[kind]);
  dispatch(clearBankCustomersState());
  expect(select(selectHasErrorOnLinking)).toBe(false);
});
