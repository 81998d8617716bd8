import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { EnhancedSecurity } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { ExploreStackScreens, RootStackScreens } from '@/core/routes';
import { dispatch } from '@/core/store/store';
import { testApp } from '@/testing/app';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { accounts } from '../../../../../sandbox/accounts';
import { VisaLinkFlowScreens } from './steps';
import { VisaLinkModalScreen } from './VisaLinkModalScreen';

const sandbox = testSandbox();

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
  press('go back to previous screen');
  await act(rest);
  expect(harper?.enhancedSecurityStatus).toBe(status);
});
