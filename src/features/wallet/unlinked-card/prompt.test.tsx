import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { KeyValueStore } from '@/platform/keyValueStore';
import { drawFor } from '@/testing/customer';
import { WalletNotLinkedPrompt } from './WalletNotLinkedPrompt';

const { CONNECT_PROMPT_INTERACTION_DATE, SHOW_CONNECT_PROMPT } = AsyncStorageKeys;
const HOLDER = { hasQuorvelVisa: true };
/** Tests run as a development build, which counts minutes instead of days. */
const ago = (days: number) => new Date(Date.now() - days * 60_000).toISOString();

beforeEach(() => KeyValueStore.clear());

async function open(customer: object, date?: string, answer?: string) {
  if (date) await KeyValueStore.setItem(CONNECT_PROMPT_INTERACTION_DATE, date);
  if (answer) await KeyValueStore.setItem(SHOW_CONNECT_PROMPT, answer);
  await drawFor(customer, <WalletNotLinkedPrompt />);
  await act(() => KeyValueStore.getAllKeys());
}
const invitation = () => screen.queryByRole('button', { name: 'Connect my card' });

test.each([
  ['a card holder after eleven days', HOLDER, ago(11), undefined, true],
  [
    'a premium card holder after eleven days',
    { hasQuorvelPremiereVisa: true },
    ago(11),
    undefined,
    true,
  ],
  ['a card holder after ten and a half days', HOLDER, ago(10.5), undefined, false],
  ['a card holder without a date', HOLDER, undefined, undefined, false],
  ['a card holder with a date in the future', HOLDER, ago(-20), undefined, false],
  ['a card holder with an invalid date', HOLDER, 'soon', undefined, false],
  ['a card holder who has already answered', HOLDER, ago(11), 'false', false],
  [
    'a card holder with a linked card',
    { ...HOLDER, hasLinkedAccount: true },
    ago(11),
    undefined,
    false,
  ],
  ['a customer without the card', {}, ago(11), undefined, false],
])(
  'invites %s to link the card only when it is due',
  async (_, customer, date, answer, isInvited) => {
    await open(customer, date, answer);
    expect(invitation() !== null).toBe(isInvited);
  },
);

test('doesn’t invite the shopper again after "Maybe later"', async () => {
  await open(HOLDER, ago(11));
  fireEvent.click(screen.getByRole('button', { name: 'Maybe later' }));
  await waitFor(() => expect(invitation()).toBeNull());
  expect(await KeyValueStore.getItem(SHOW_CONNECT_PROMPT)).toBe('false');
});
