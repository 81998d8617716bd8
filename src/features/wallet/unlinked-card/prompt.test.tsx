import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { beforeEach, expect, test } from 'vitest';
import { AsyncStorageKeys } from '@/core/config/storageKeys';
import { KeyValueStore } from '@/platform/keyValueStore';
import { drawFor } from '@/testing/customer';
import { WalletNotLinkedPrompt } from './WalletNotLinkedPrompt';

const { CONNECT_PROMPT_INTERACTION_DATE, SHOW_CONNECT_PROMPT } = AsyncStorageKeys;
const HOLDER = { hasQuorvelVisa: true };
/** Tests run as a build for developers, where minutes stand for days. */
const ago = (days: number) =>
  dayjs()
    .subtract(60 * days, 'second')
    .toISOString();

beforeEach(() => KeyValueStore.clear());

async function open(customer: object, date?: string, answer?: string) {
  if (date) await KeyValueStore.setItem(CONNECT_PROMPT_INTERACTION_DATE, date);
  if (answer) await KeyValueStore.setItem(SHOW_CONNECT_PROMPT, answer);
  await drawFor(customer, <WalletNotLinkedPrompt />);
  await act(() => KeyValueStore.getAllKeys());
}
const invitation = () => screen.queryByRole('button', { name: 'Connect my card' });

test.each([
  ['a holder after eleven days', HOLDER, ago(11), undefined, true],
  ['a holder of the premium card', { hasQuorvelPremiereVisa: true }, ago(11), undefined, true],
  ['a holder after ten days and some hours', HOLDER, ago(10.5), undefined, false],
  ['a holder without a date', HOLDER, undefined, undefined, false],
  ['a holder with a date ahead', HOLDER, ago(-20), undefined, false],
  ['a holder with an unreadable date', HOLDER, 'soon', undefined, false],
  ['a holder who has answered', HOLDER, ago(11), 'false', false],
  ['a holder with a linked card', { ...HOLDER, hasLinkedAccount: true }, ago(11), undefined, false],
  ['who has no card', {}, ago(11), undefined, false],
])('%s is invited only when it is time', async (_, customer, date, answer, isInvited) => {
  await open(customer, date, answer);
  expect(invitation() !== null).toBe(isInvited);
});

test('who wants to be left alone is', async () => {
  await open(HOLDER, ago(11));
  fireEvent.click(screen.getByRole('button', { name: 'Maybe later' }));
  await waitFor(() => expect(invitation()).toBeNull());
  expect(await KeyValueStore.getItem(SHOW_CONNECT_PROMPT)).toBe('false');
});
