/*
 * Checks what the gift card screens show when their data didn't load, and that a later load puts
 * it right. The tests make the sandbox fail requests for a path, sign in to a new app, draw one
 * screen and look for its texts. They then load again, through Try Again or the store, and expect
 * the texts to change.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { GiftCardDetailsScreen } from './details/GiftCardDetailsScreen';
import { MergeGiftCardsScreen } from './merging/MergeGiftCardsScreen';
import { getGiftCardHistory, getGiftCards } from './operations';
import { RewardsCardDetailsScreen } from './rewards/RewardsCardDetailsScreen';

shortenWaits();
const sandbox = testSandbox();

test('shows the number of cards to merge only after they have loaded, and can reload them', async () => {
  // Set before signing in, so that a load of the cards started by signing in fails too.
  sandbox().trouble({ path: '/v5/wallet/giftCards', drop: 'request', times: 9 });
  const { store, rest } = testApp();
  await signIn();
  await rest();
  drawScreens(store, { Merge: MergeGiftCardsScreen });
  await act(rest);
  // Rules out a count of any size: "Gift Cards (0)" would also be wrong while the number isn't
  // known.
  expect(screen.queryByText(/^Gift Cards \(/)).toBeNull();

  sandbox().clearTrouble();
  fireEvent.click(screen.getByText('Try Again'));
  await screen.findByText('Gift Cards (3)');
});

test('says that digital rewards are off only when the account has loaded and has a linked card', async () => {
  sandbox().trouble({ path: '/v5/account', status: 500, times: 9 });
  const { store, rest } = testApp();
  await signIn();
  await rest();
  drawScreens(store, { Card: RewardsCardDetailsScreen });
  expect(screen.queryByText(/^You are not enrolled/)).toBeNull();

  sandbox().clearTrouble();
  // Rewards are off in both rounds and only the link differs, so the notice must appear in the
  // first and be gone in the second.
  for (const hasLinkedAccount of [true, false]) {
    const changes = { eGiftCardRewardsEnabled: false, hasLinkedAccount };
    // The changes are spread last, so they win over the same fields in the account that the server
    // sent.
    const rewrite = (account: unknown) => ({ ...Object(account), ...changes });
    sandbox().trouble({ path: '/v5/account', rewrite });
    await act(() => store.dispatch(getAccountInfo()));
    expect(screen.queryByText(/^You are not enrolled/) !== null).toBe(hasLinkedAccount);
  }
});

test('says when the activity of a card didn’t load, and keeps the old one', async () => {
  const failure = 'The activity of this card didn’t load.';
  const trouble = { path: '/v5/wallet/giftcards/history', status: 500 };
  const { store } = testApp();
  await signIn();
  await store.dispatch(getGiftCards());
  const [id = ''] = store.getState().giftCards.ids;
  const number = store.getState().giftCards.entities[id]?.number ?? '';
  // Nothing clears this trouble, yet the retry below has to succeed, so it must be used up by the
  // one request that follows.
  sandbox().trouble(trouble);
  await store.dispatch(getGiftCardHistory(number));
  drawScreens(store, { Card: GiftCardDetailsScreen }, { giftCardId: id });
  await act(() => store.dispatch(getGiftCards()));
  expect(screen.queryByText('No Activity')).toBeNull();

  fireEvent.click(screen.getByText('Try Again'));
  // A day such as "January 31" shows that there is activity.
  await screen.findByText(/^[A-Z][a-z]+ \d{1,2}$/);
  expect(screen.queryByText(failure)).toBeNull();

  sandbox().trouble(trouble);
  // This failure comes after a successful load, so the day and the message must be on the screen
  // together.
  await act(() => store.dispatch(getGiftCardHistory(number)));
  screen.getByText(/^[A-Z][a-z]+ \d{1,2}$/);
  screen.getByText(failure);
});
