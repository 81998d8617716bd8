import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ExploreStackScreens } from '@/core/routes';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { navigation } from '@/testing/screens';
import { VisaLinkModalScreen } from './VisaLinkModalScreen';

const sandbox = testSandbox();

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });

function enterDigits(digits: string) {
  for (const [place, digit] of [...digits].entries()) type(`Digit ${place + 1} of 4`, digit);
  press('submit');
}

test('each step is ready to be answered; a link that was made meanwhile waits for the shopper', async () => {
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
