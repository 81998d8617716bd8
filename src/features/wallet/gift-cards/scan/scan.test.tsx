/*
 * Takes the scanning of gift cards through its screens and the store, against a sandbox in place
 * of the server. A new app is set up before each test, with a customer signed in and the scanner,
 * PIN, summary and account pages available. The tests scan and save cards while requests fail, get
 * lost or come late. They judge the outcome by the page, the current route and the list of
 * recently uploaded numbers.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { selectToast } from '@/core/messages/toasts';
import { AccountStackScreens, BarcodeScanStackScreens, BottomTabs } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { AddGiftCardScreen } from '../adding/AddGiftCardScreen';
import { BarcodeScannerScreen } from './BarcodeScannerScreen';
import { BarcodeScanSuccessScreen } from './BarcodeScanSuccessScreen';
import { BarcodeScanSummaryScreen } from './BarcodeScanSummaryScreen';

const { BARCODE_SCANNER, BARCODE_SCAN_SUCCESS, BARCODE_SCAN_SUMMARY } = BarcodeScanStackScreens;
const { ADD_GIFTCARD } = AccountStackScreens;
const CARD = '6006490000000000017';
const OTHER_CARD = '6006490000000000025';
/**
 * Aims a trouble at the adding of a card. One test replaces the method with GET to hit the loading
 * of the cards, which has the same path.
 */
const ADDING = { path: '/v5/wallet/giftCards', method: 'POST' };

/**
 * The form sits in a navigator of its own inside the account tab, so that a test can reach it with
 * a screen and its params.
 */
const Tab = createStackNavigator();
const AccountTab = () => (
  <Tab.Navigator>
    <Tab.Screen component={AddGiftCardScreen} name={ADD_GIFTCARD} />
  </Tab.Navigator>
);

const sandbox = testSandbox();
let app: ReturnType<typeof testApp>;

// The old page and the old session go first, so that nothing from the previous test reaches the
// new app. The screens are drawn last, when the customer is signed in and the app has come to
// rest.
beforeEach(async () => {
  document.body.replaceChildren();
  await AuthService.deleteAuth();
  app = testApp();
  await authenticateUser();
  await signIn(CUSTOMERS.new);
  await app.rest();
  drawScreens(app.store, {
    [BARCODE_SCANNER]: BarcodeScannerScreen,
    [BARCODE_SCAN_SUCCESS]: BarcodeScanSuccessScreen,
    [BARCODE_SCAN_SUMMARY]: BarcodeScanSummaryScreen,
    [BottomTabs.ACCOUNT]: AccountTab,
  });
});

/**
 * A function, because each check needs the list as it is at that moment.
 */
const batch = () => app.store.getState().giftCards.recentlyUploadedGiftCardNumbers;
const screenName = () => navigation.getCurrentRoute()?.name;

/**
 * Here a text field takes the place of the camera: the code is typed in and the button reports it
 * as scanned.
 */
function scan(code: string) {
  fireEvent.change(screen.getByLabelText('Code in front of the camera'), {
    target: { value: code },
  });
  fireEvent.click(screen.getByText('Scan'));
}

/**
 * Waits only until the operation has started, not until it has ended, so that a test can act while
 * the card is still being saved.
 */
async function save(pin: string) {
  fireEvent.change(await screen.findByLabelText('PIN'), { target: { value: pin } });
  fireEvent.click(screen.getByText('Save Card'));
  await waitFor(() => expect(app.started).toContain('addGiftCard'));
}

test('ignores further cards while the PIN page is open', async () => {
  scan(CARD);
  await screen.findByLabelText('PIN');
  scan(OTHER_CARD);
  // The scanner and one PIN page make two; a second PIN page would make three.
  expect(navigation.getRootState()?.routes).toHaveLength(2);
  expect(screen.getByLabelText<HTMLInputElement>('Gift card number').value).toBe(CARD);
  expect(JSON.stringify(navigation.getRootState())).not.toContain(CARD);
});

test('accepts a card whose response was lost, but not one with a wrong PIN', async () => {
  scan(CARD);
  await save('9999');
  expect(await screen.findByText('The PIN doesn’t match this gift card.')).toBeTruthy();
  await act(app.rest);
  expect(batch()).toEqual([]);

  // The request itself is lost, so no card is added and the form stays open with a message.
  sandbox().trouble({ ...ADDING, drop: 'request' });
  await save('1017');
  expect(await screen.findByText(/We couldn’t reach/)).toBeTruthy();

  // Now only the answer is lost. The card is in the wallet, where addGiftCard finds it, so the
  // save counts as a success and leads back to the scanner.
  sandbox().trouble({ ...ADDING, drop: 'answer' });
  await save('1017');
  await waitFor(() => expect(screenName()).toBe(BARCODE_SCANNER));
  expect(batch()).toEqual([CARD]);
});

test('lets the shopper save a card again while the outcome is in doubt', async () => {
  scan(OTHER_CARD);
  // A 504 leaves open whether the card was added. The toast shows that the first attempt is over;
  // the button must then start a second one.
  sandbox().trouble({ ...ADDING, status: 504 });
  await save('1025');
  await waitFor(() => expect(selectToast(app.store.getState())).not.toBeNull());
  fireEvent.click(screen.getByText('Save Card'));
  const attempts = () => app.started.filter((name) => name === 'addGiftCard');
  await waitFor(() => expect(attempts()).toHaveLength(2));
});

test('passes a number from the product scanner to an open form, and removes it from the navigation state', async () => {
  const typed = () => screen.getByLabelText<HTMLInputElement>('Gift card number').value;
  // In the second round the form is already open with the first number, so the new one has to
  // replace it.
  for (const scannedInput of [CARD, OTHER_CARD]) {
    const page = { screen: ADD_GIFTCARD, params: { scannedInput } };
    act(() => navigation.navigate(BottomTabs.ACCOUNT, page));
    expect(typed()).toBe(scannedInput);
    expect(JSON.stringify(navigation.getRootState())).not.toContain(scannedInput);
  }
});

test('shows an error in the summary when the added cards fail to load, and can reload them', async () => {
  scan(CARD);
  // Only the loading fails. The card itself is added, so the summary has a card to list but no
  // details for it.
  sandbox().trouble({ ...ADDING, method: 'GET', status: 503, times: 99 });
  await save('1017');
  act(() => navigation.navigate(BARCODE_SCAN_SUMMARY));
  await act(app.rest);
  const retry = await screen.findByText('Try Again');
  sandbox().clearTrouble();
  fireEvent.click(retry);
  expect(await screen.findByText(`Card #${CARD}`)).toBeTruthy();
  expect(screen.queryByText('Try Again')).toBeNull();
});

test('doesn’t navigate when the shopper left while a card was being saved, and lists the card in the summary', async () => {
  scan(CARD);
  // The answer is held back, so the shopper is already on the summary when the save ends. Going
  // back then would take them off that page.
  sandbox().trouble({ ...ADDING, late: 60_000 });
  await save('1017');
  act(() => navigation.navigate(BARCODE_SCAN_SUMMARY));
  sandbox().clearTrouble();
  await act(app.rest);
  expect(screenName()).toBe(BARCODE_SCAN_SUMMARY);
  expect(await screen.findByText(`Card #${CARD}`)).toBeTruthy();
});

test('hides the previous customer’s cards from the next one, even if they are saved late', async () => {
  scan(CARD);
  sandbox().trouble({ ...ADDING, late: 60_000 });
  await save('1017');
  // The save of the first customer is still under way here. Its late result must not put a card on
  // the list of the second.
  await act(() => signIn(CUSTOMERS.cardHolder));
  sandbox().clearTrouble();
  await act(app.rest);
  expect(batch()).toEqual([]);
});

test('ignores the back key on the summary, which has its own buttons to go back', async () => {
  act(() => navigation.navigate(BARCODE_SCAN_SUMMARY));
  // Going back in the navigation must leave the summary open, while its own button does lead to
  // the scanner.
  act(() => navigation.goBack());
  expect(screenName()).toBe(BARCODE_SCAN_SUMMARY);
  fireEvent.click(screen.getByText('Upload More'));
  expect(screenName()).toBe(BARCODE_SCANNER);
});
