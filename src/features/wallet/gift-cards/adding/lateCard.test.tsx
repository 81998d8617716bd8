/*
 * Checks that a late success doesn't wipe out what the shopper has typed since. It saves one card
 * under a gateway timeout, types a second number and then lets the first request come to its end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { selectToast } from '@/core/messages/toasts';
import { RootStackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, ParamsPage } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { AddGiftCardScreen } from './AddGiftCardScreen';

/**
 * Both numbers have 19 digits and the PIN has 4 characters, so the form's own rules let them
 * through to the request.
 */
const CARD = { number: '6006490000000000017', pin: '1017' };
const OTHER_NUMBER = '6006490000000000025';

shortenWaits();
const sandbox = testSandbox();

function type(label: string, value: string) {
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
}

test('keeps a card that is typed while the outcome of the last one is in doubt', async () => {
  const { store, rest } = testApp();
  await signIn(CUSTOMERS.new);
  await rest();
  drawScreens(store, { Card: AddGiftCardScreen, [RootStackScreens.BARCODE_SCANNER]: ParamsPage });
  sandbox().trouble({ path: '/v5/wallet/giftCards', method: 'POST', status: 504, late: 60_000 });
  type('Gift card number', CARD.number);
  type('PIN', CARD.pin);
  fireEvent.click(screen.getByText('Save Card'));
  // The toast marks the point at which the outcome is in doubt. Typing earlier would test a
  // different moment.
  await waitFor(() => expect(selectToast(store.getState())).not.toBeNull());

  type('Gift card number', OTHER_NUMBER);
  sandbox().clearTrouble();
  await act(rest);
  // Reaching the summary proves that the first card was saved. Without this, the field could keep
  // its value merely because the save had failed.
  await screen.findByText(/Summary/i);
  const field = screen.getByLabelText<HTMLInputElement>('Gift card number');
  expect(field.value).toBe(OTHER_NUMBER);
});
