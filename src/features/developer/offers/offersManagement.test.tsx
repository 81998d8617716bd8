/*
 * Runs the offers section against the sandbox and compares the screen with the sandbox's own
 * records. `show` draws the section and waits until the app is at rest, `create` fills in and
 * sends the form, and `told` waits for a toast.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { accountOffersOf } from '../../../../sandbox/wallet/accountOffers';
import { OffersManagement } from './OffersManagement';

const sandbox = testSandbox();
/**
 * Read anew on each call, because the tests change these offers while they run.
 */
const offers = () => [...accountOffersOf(sandbox().world, 'nora.newell').keys()];
let app: ReturnType<typeof testApp>;

beforeEach(async () => {
  // Ends the session of the previous test, so its customer isn't carried over into the new app.
  await AuthService.deleteAuth();
  app = testApp();
  await authenticateUser();
});

async function show() {
  await app.rest();
  // Forgets what was started before drawing, so the guest test sees only what the section itself
  // starts.
  app.started.length = 0;
  drawScreens(app.store, { Home: OffersManagement });
  await act(app.rest);
}
const told = (message: string) =>
  vi.waitFor(() => {
    const { toasts } = app.store.getState().toasts;
    expect(toasts.map((toast) => toast.message)).toContain(message);
  });
function create(keys: string) {
  fireEvent.change(screen.getByLabelText('Offer keys'), { target: { value: keys } });
  fireEvent.click(screen.getByRole('button', { name: 'Create Offer' }));
}

test('shows nothing to a guest', async () => {
  await show();
  expect(screen.queryByText(/Account Offers/)).toBeNull();
  expect(app.started).toEqual([]);
});

test('counts and lists the offers that haven’t expired', async () => {
  await signIn(CUSTOMERS.new);
  await show();
  // One offer, `summer-paddle-15`, has expired and isn't counted.
  const count = offers().length - 1;
  fireEvent.click(screen.getByRole('button', { name: `Account Offers (${count})` }));
  expect(screen.getAllByText(/^Key: /)).toHaveLength(count);
  expect(screen.queryByText('Key: summer-paddle-15')).toBeNull();
});

test('removes and adds offers, several at the same time', async () => {
  await signIn(CUSTOMERS.new);
  await show();
  fireEvent.click(screen.getByRole('button', { name: /^Account Offers/ }));
  for (const key of ['welcome-10', 'free-shipping']) {
    fireEvent.click(screen.getByRole('button', { name: `Delete ${key}` }));
    await told(`Offer "${key}" deleted successfully`);
    // The toast comes before the reload, so the row's absence can be checked only after the app is
    // at rest.
    await act(app.rest);
    expect(screen.queryByText(`Key: ${key}`)).toBeNull();
    expect(offers()).not.toContain(key);
  }

  // The spaces and the empty part between the commas must vanish, which leaves two keys in the
  // order typed.
  create(' free-shipping ,, welcome-10');
  await told('2 offers created successfully');
  await act(app.rest);
  expect(offers().slice(-2)).toEqual(['free-shipping', 'welcome-10']);
  expect(screen.getByText('Key: welcome-10')).toBeTruthy();

  create('nowhere');
  // The reason for the failure is expected here, not the general message.
  await told('There is no offer "nowhere"');
});
