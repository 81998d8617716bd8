/*
 * Runs the details screen in a test app with a signed-in customer and opens two offers in turn.
 * The first is activated and must then be active and removable from the cart; the second is
 * available but has no action, which leaves only "Back".
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AccountStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { AccountOfferDetailsScreen } from './AccountOfferDetailsScreen';

testSandbox();

test('shows an offer’s status, and no button without a label if its content is missing', async () => {
  const app = testApp();
  await authenticateUser();
  await signIn(CUSTOMERS.new);
  await app.rest();
  const { OFFER_DETAILS } = AccountStackScreens;
  drawScreens(app.store, { Offers: () => null, [OFFER_DETAILS]: AccountOfferDetailsScreen });
  const open = (offerKey: string) => act(() => navigation.navigate(OFFER_DETAILS, { offerKey }));
  // Names a button by its `aria-label` and otherwise by its text, so buttons that only have an
  // icon are listed too.
  const buttons = () =>
    screen
      .queryAllByRole('button')
      .map((button) => button.getAttribute('aria-label') ?? button.textContent);

  open('welcome-10');
  fireEvent.click(screen.getByRole('button', { name: 'Activate and Add to Cart' }));
  // Waits for the activation to finish, since the button's title changes only once the offer is on
  // the cart.
  await act(app.rest);
  expect(screen.getByText('Offer Active').getAttribute('aria-live')).toBe('polite');
  expect(buttons()).toContain('Remove from Cart');

  open('TOLV-25');
  expect(screen.getByText('Offer Available')).toBeTruthy();
  // Compares the whole list, so a button with an empty name would make this fail.
  expect(buttons()).toEqual(['Back']);
});
