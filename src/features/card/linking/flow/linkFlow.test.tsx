import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { EnhancedSecurity } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { ExploreStackScreens, RootStackScreens } from '@/core/routes';
import { untilSettled } from '@/core/store/operation';
import { dispatch } from '@/core/store/store';
import { addToCart } from '@/features/cart/adding/addToCart';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { testApp } from '@/testing/app';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { accounts } from '../../../../../sandbox/accounts';
import { bank } from '../../../../../sandbox/bank/bank';
import { catalogue } from '../../../../../sandbox/catalogue/catalogue';
import { VisaLinkFlowScreens } from './steps';
import { VisaLinkModalScreen } from './VisaLinkModalScreen';

shortenWaits();
const sandbox = testSandbox();

const LINK = '/v5/quorvel-cards/customer/link';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

function enterDigits(digits: string) {
  for (const [place, digit] of [...digits].entries()) type(`Digit ${place + 1} of 4`, digit);
  press('submit');
}

test('focuses each step’s first field, and waits for the shopper to return when the card was linked meanwhile', async () => {
  const { rest } = await drawFor({}, <VisaLinkModalScreen />);
  enterDigits('6120');
  expect(document.activeElement).toBe(screen.getByLabelText('First Name'));
  type('First Name', 'Harper');
  type('Last Name', 'Hollis');
  press('submit');
  fireEvent.click(await screen.findByRole('button', { name: 'Yes, this is correct' }));
  press('submit');
  expect(document.activeElement).toBe(screen.getByLabelText('Digit 1 of 4'));

  sandbox().trouble({ path: '/v5/*', status: 200, body: {}, times: 9 });
  enterDigits('1357');
  act(() => navigation.navigate(ExploreStackScreens.PRODUCT));
  await act(rest);
  act(() => navigation.goBack());
  await waitFor(() => expect(screen.getByText('Turn On Enhanced Security')).toBeTruthy());
});

test.each([
  ['on', EnhancedSecurity.ON],
  ['off', EnhancedSecurity.OFF],
])('keeps security %s when the shopper leaves the flow', async (position, status) => {
  const { store, rest } = testApp();
  await signIn('harper.hollis@quorvel.example');
  await rest();
  const harper = accounts(sandbox().world).get('harper.hollis')?.record;
  Object.assign(harper ?? {}, { enhancedSecurityStatus: null });
  await dispatch(getAccountInfo());
  drawScreens(
    store,
    { Flow: VisaLinkModalScreen, [RootStackScreens.MAIN]: () => null },
    { initialScreenNumber: VisaLinkFlowScreens.ENHANCED_SECURITY_PROMPT },
  );
  if (position === 'on') fireEvent.click(screen.getByRole('switch'));
  await act(rest);
  // A toast would cover the buttons of the next step.
  expect(store.getState().toasts.toasts).toEqual([]);
  press('go back to previous screen');
  await act(rest);
  expect(harper?.enhancedSecurityStatus).toBe(status);
});

async function linkHarper(config: Partial<typeof RemoteConfigDefaults> = {}) {
  const { store, rest } = testApp();
  store.dispatch(setConfig({ ...RemoteConfigDefaults, ...config }));
  await signIn('harper.hollis@quorvel.example');
  await rest();
  const initialScreenNumber = VisaLinkFlowScreens.ENTER_SOCIAL;
  drawScreens(store, { Flow: VisaLinkModalScreen }, { initialScreenNumber });
  enterDigits('1357');
  screen.getByText('Connecting your accounts...');
  return rest;
}

test('doesn’t offer enhanced security while it is missing from the settings', async () => {
  sandbox().trouble({ path: LINK, status: 200, body: {} });
  await linkHarper({ enhancedSecuritySettingsEnabled: false });
  await screen.findByRole('button', { name: 'Turn on Digital Rewards' });
});

test('keeps waiting for the link while a change to the cart is in doubt', async () => {
  sandbox().trouble({ path: LINK, late: 60_000 });
  const rest = await linkHarper();
  sandbox().trouble({ path: '/v5/cart/*/items', status: 504, late: 60_000 });
  const itemId = catalogue(sandbox().world).named('Oakhollow Rocker Chair').id;
  const payload = { itemId, addToCartType: AddToCartTypes.SHIP };
  await act(async () => {
    expect(await untilSettled(dispatch(addToCart({ payload })))).toBeUndefined();
  });
  screen.getByText('Connecting your accounts...');
  sandbox().clearTrouble();
  await act(rest);
});

test('lets the shopper try again while the link is in doubt, and goes on when it is found', async () => {
  sandbox().trouble({ path: LINK, status: 504 });
  await linkHarper();
  await screen.findByText('Last 4 of your social');
  const harper = bank(sandbox().world).find(({ firstName }) => firstName === 'Harper');
  Object.assign(harper ?? {}, { linkedTo: 'harper.hollis' });
  await screen.findByText('Turn On Enhanced Security');
});
