import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { selectToast } from '@/core/messages/toasts';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { type AutoPay, bank, NO_AUTO_PAY } from '../../../../sandbox/bank/bank';
import {
  cancelAutoPaySubmit,
  getAutomaticPaymentConfig,
  getAutomaticPaymentConfigNew,
  manageAutoPaySubmit,
  putAutoPayOnHoldSubmit,
  putAutoPayOnHoldVerify,
  setUpAutoPaySubmit,
} from '../autoPayOperations';
import { AutoPaymentTypes } from '../models';
import { EditAutoPayFlowScreens } from '../paying/steps';
import { selectAutomaticPaymentConfig, selectHasAutoPaymentOnHold } from '../selectors';
import { EditAutoPayModalScreen } from './EditAutoPayModalScreen';

const sandbox = testSandbox();
const CARD = 'card-8852';
let app: ReturnType<typeof testApp>;

const card = () => bank(sandbox().world)[0]?.cards.find(({ id }) => id === CARD);
const autoPay = () => card()?.autoPay;

/** Changes the AutoPay settings at the bank. */
const setAutoPay = (change: Partial<AutoPay>) =>
  Object.assign(card() ?? {}, { autoPay: { ...autoPay(), ...change } });

beforeEach(async () => {
  setAutoPay({ status: 'ENROLLED', paymentType: 'MINIMUM' });
  app = testApp();
  await signIn(CUSTOMERS.cardHolder);
  await dispatch(getAutomaticPaymentConfig({ payload: CARD }));
  await dispatch(getAutomaticPaymentConfigNew({ payload: CARD }));
  drawScreens(app.store, { Wallet: () => null, Edit: EditAutoPayModalScreen });
  act(() => navigation.navigate('Edit', { cardId: CARD }));
  await act(app.rest);
});

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('lets the shopper leave while the texts load, and shows no error afterwards', async () => {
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

test('keeps the reviewed settings, even if they change at the bank meanwhile', async () => {
  setAutoPay({ paymentType: 'FULL_BALANCE' });
  await act(() => dispatch(getAutomaticPaymentConfig({ payload: CARD })));
  expect(screen.queryAllByText('Minimum Payment')).not.toEqual([]);
});

/** Opens the page of a customer for whom the options failed to load. */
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

test('offers the bank accounts even if the other options failed to load', async () => {
  await openWithoutChoices();
  expect(screen.getByText('CHECKING')).toBeDefined();
});

test('can reload the descriptions of the options if they failed to load', async () => {
  await openWithoutChoices();
  fireEvent.click(screen.getByLabelText('Edit Amount:'));
  expect(screen.queryByText(/whole balance/)).toBeNull();
  expect(screen.getByText(/didn’t load/)).toBeTruthy();
  press('Try Again');
  await act(app.rest);
  expect(screen.getByText(/whole balance/)).toBeTruthy();
  expect(screen.queryByText(/didn’t load/)).toBeNull();
});

test('the Tab key stops only once at each option', () => {
  fireEvent.click(screen.getByLabelText('Edit Amount:'));
  const choice = screen.getByRole('radio', { name: /whole balance/ });
  expect([choice.tabIndex, choice.parentElement?.tabIndex]).toEqual([0, -1]);
});

test('asks again before it changes AutoPay that another phone has turned off', async () => {
  fireEvent.click(screen.getByLabelText('Edit Amount:'));
  fireEvent.click(screen.getByRole('radio', { name: /whole balance/ }));
  press('Continue');
  press('Update');
  fireEvent.click(screen.getByRole('checkbox'));
  press('Continue');
  await act(app.rest);
  setAutoPay({ status: 'NOT_ENROLLED' });
  press('Submit');
  await act(app.rest);
  screen.getByText(/It is now off/);
  press('No');
  await act(app.rest);
  expect(autoPay()?.status).toBe('NOT_ENROLLED');
});

test.each([
  ['canceled', 'isCancelAutoPay', /^Successfully submitted your Cancel/],
  ['not put on hold', 'isHoldAutoPay', /^Error skipping/],
])('AutoPay that another phone has turned off counts as %s', async (_, change, told) => {
  cleanup();
  const defaultScreenNumber = EditAutoPayFlowScreens.VERIFY_AUTOPAY;
  const params = { cardId: CARD, defaultScreenNumber, [change]: true };
  drawScreens(app.store, { Edit: EditAutoPayModalScreen }, params);
  await act(app.rest);
  setAutoPay(NO_AUTO_PAY);
  press('Submit');
  await act(app.rest);
  expect(selectToast(app.store.getState())?.message).toMatch(told);
  expect(autoPay()).toEqual(NO_AUTO_PAY);
});

const payload = {
  cardId: CARD,
  paymentType: AutoPaymentTypes.SET_AMOUNT,
  amount: 75,
  fundingAccountIdentifier: 'fa-1',
  acceptedTerms: true,
};
const PAYS_75 = { amount: 75, fundingAccountDescription: 'Ridgeport Savings Bank ••6630' };

test.each([
  ['set up', setUpAutoPaySubmit({ payload }), { ...PAYS_75, status: 'PENDING_ENROLLMENT' }],
  ['changed', manageAutoPaySubmit({ payload }), { ...PAYS_75, status: 'ENROLLED' }],
  ['put on hold', putAutoPayOnHoldSubmit({ payload: CARD }), { status: 'ON_HOLD' }],
  ['canceled', cancelAutoPaySubmit({ payload: CARD }), { status: 'NOT_ENROLLED' }],
])(
  'shows that AutoPay was %s before its settings have loaded again',
  async (_, submit, changed) => {
    sandbox().trouble({ path: '/v5/*/automatic-payment-configuration', overtaken: true });
    await act(async () => {
      await dispatch(submit as ReturnType<typeof cancelAutoPaySubmit>);
    });
    expect(selectAutomaticPaymentConfig(app.store.getState(), CARD)).toMatchObject(changed);
  },
);

test('updates the settings when a change is refused because AutoPay is already on hold', async () => {
  setAutoPay({ status: 'ON_HOLD' });
  await act(() => dispatch(putAutoPayOnHoldVerify({ payload: CARD })));
  await act(app.rest);
  expect(selectHasAutoPaymentOnHold(app.store.getState(), CARD)).toBe(true);
});
