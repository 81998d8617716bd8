/*
 * Checks whose session the chat page is opened with, by fetching the page as a web view would and
 * reading its greeting. Guests, fresh sign-ins, returning customers and a failed guest session are
 * covered.
 */
import { expect, test } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { testApp } from '@/testing/app';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { forgetInMemory, signIn } from '@/testing/session';
import { openChat } from './openChat';

const sandbox = testSandbox();

/**
 * Returns "Hi" and the next word, such as "Hi Casey", or undefined if the page has no greeting.
 */
async function greeting() {
  const page = await openChat();
  const answer = await fetch(page?.uri ?? '', { headers: page?.headers });
  return (await answer.text()).match(/Hi \w+/)?.[0];
}

test('the chat knows a customer by name, also right after the sign-in', async () => {
  const { rest } = await newGuest(sandbox().world);
  expect(await greeting()).toBe('Hi there');
  await signIn();
  expect(await greeting()).toBe('Hi Casey');
  await rest();
});

test('who comes back and opens the chat at once is known there too', async () => {
  await forgetInMemory();
  const { store, rest } = testApp();
  // Deliberately not awaited yet: the chat is asked for before authentication starts, so it has to
  // wait for the customer's session.
  const opening = greeting();
  await authenticateUser();
  store.dispatch(getAccountInfo());
  expect(await opening).toBe('Hi Casey');
  await rest();
});

test('a phone that gets no session sends nobody’s', async () => {
  await AuthService.deleteAuth();
  const { rest } = testApp();
  sandbox().trouble({ path: '/v5/auth/guest', status: 500 });
  expect(await openChat()).toBeNull();
  await rest();
});
