import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { dispatch } from '@/core/store/store';
import { selectToast } from '@/core/toasts/slice';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { type AutoPay, bank } from '../../../../sandbox/bank/bank';
import {
  getAutomaticPaymentConfig,
  getAutomaticPaymentConfigNew,
  putAutoPayOnHoldSubmit,
  putAutoPayOnHoldVerify,
} from '../autoPayOperations';
import { selectHasAutoPaymentOnHold } from '../selectors';
import { EditAutoPayModalScreen } from './EditAutoPayModalScreen';

const sandbox = testSandbox();
const CARD = 'card-8852';
let app: ReturnType<typeof testApp>;

/** What the bank holds. */
function setHeld(change: Partial<AutoPay>) {
  const card = bank(sandbox().world)[0]?.cards.find(({ id }) => id === CARD);
  if (card) card.autoPay = { ...card.autoPay, ...change };
}

beforeEach(async () => {
  setHeld({ status: 'ENROLLED', paymentType: 'MINIMUM' });
  app = testApp();
  await signIn(CUSTOMERS.cardHolder);
  await dispatch(getAutomaticPaymentConfig({ payload: CARD }));
  await dispatch(getAutomaticPaymentConfigNew({ payload: CARD }));
  drawScreens(app.store, { Wallet: () => null, Edit: EditAutoPayModalScreen });
  act(() => navigation.navigate('Edit', { cardId: CARD }));
  await act(app.rest);
});

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('nobody has to wait for what there is to read, nor hears of it elsewhere', async () => {
  fireEvent.click(screen.getByLabelText('Edit Amount:'));
  fireEvent.click(screen.getByRole('radio', { name: /whole balance/ }));
  press('Continue');
  press('Update');
  fireEvent.click(screen.getByRole('checkbox'));
  sandbox().trouble({ path: '/v5/*/autopay/verify', delay: 300, status: 500 });
  press('Continue');
  press('go back to previous screen');
  press('Exit');
  expect(navigation.getCurrentRoute()?.name).toBe('Wallet');
  await act(app.rest);
  expect(selectToast(app.store.getState())).toBeNull();
});

test('what is under review stays as it is, whatever the bank holds meanwhile', async () => {
  setHeld({ paymentType: 'FULL_BALANCE' });
  await act(() => dispatch(getAutomaticPaymentConfig({ payload: CARD })));
  expect(screen.queryAllByText('Minimum Payment')).not.toEqual([]);
});

/** Opens the page of a customer for whom the choices didn't load. */
async function openWithoutChoices() {
  cleanup();
  app = testApp();
  await signIn(CUSTOMERS.cardHolder);
  drawScreens(app.store, { Wallet: () => null, Edit: EditAutoPayModalScreen });
  sandbox().trouble({ path: `/v5/quorvel-cards/${CARD}/autopay/new`, status: 500 });
  dispatch(getAutomaticPaymentConfigNew({ payload: CARD }));
  act(() => navigation.navigate('Edit', { cardId: CARD }));
  await act(app.rest);
}

test('offers the bank accounts although nothing else could be read for the change', async () => {
  await openWithoutChoices();
  expect(screen.getByText('CHECKING')).toBeDefined();
});

test('what AutoPay’s choices mean can be asked for again when it didn’t load', async () => {
  await openWithoutChoices();
  fireEvent.click(screen.getByLabelText('Edit Amount:'));
  expect(screen.queryByText(/whole balance/)).toBeNull();
  expect(screen.getByText(/didn’t load/)).toBeTruthy();
  press('Try Again');
  await act(app.rest);
  expect(screen.getByText(/whole balance/)).toBeTruthy();
  expect(screen.queryByText(/didn’t load/)).toBeNull();
});

test('the Tab key stops once at each choice', () => {
  fireEvent.click(screen.getByLabelText('Edit Amount:'));
  const choice = screen.getByRole('radio', { name: /whole balance/ });
  expect([choice.tabIndex, choice.parentElement?.tabIndex]).toEqual([0, -1]);
});

test('whoever goes on after a change of AutoPay sees it', async () => {
  sandbox().trouble({ path: '/v5/*/automatic-payment-configuration', delay: 100 });
  const isOnHold = vi.fn(() => selectHasAutoPaymentOnHold(app.store.getState(), CARD));
  await act(() => dispatch(putAutoPayOnHoldSubmit({ payload: CARD, onSuccess: isOnHold })));
  expect(isOnHold).toHaveReturnedWith(true);
});

test('who is refused because AutoPay is on hold already sees that it is', async () => {
  setHeld({ status: 'ON_HOLD' });
  await act(() => dispatch(putAutoPayOnHoldVerify({ payload: CARD })));
  await act(app.rest);
  expect(selectHasAutoPaymentOnHold(app.store.getState(), CARD)).toBe(true);
});
