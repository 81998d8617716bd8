/*
 * Checks that the chat opens with the session of the current shopper. `greeting` opens a chat,
 * requests its address with the headers that came with it and reads the greeting from the answer,
 * which shows whom the server recognized. The other tests cover a change of shopper and a failing
 * guest sign-in.
 */
import { expect, test } from 'vitest';
import { getAccountInfo } from '@/api/account/operations';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { AuthService } from '@/api/session/AuthService';
import { testApp } from '@/testing/app';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { signIn, simulateRestart } from '@/testing/session';
import { type ChatPage, keepChatData, openChat } from './openChat';

const sandbox = testSandbox();

async function greeting() {
  const page = await openChat();
  const answer = await fetch(page?.uri ?? '', { headers: page?.headers });
  return (await answer.text()).match(/Hi \w+/)?.[0];
}

test('the chat greets a customer by name, even right after the sign-in', async () => {
  const { rest } = await newGuest(sandbox().world);
  expect(await greeting()).toBe('Hi there');
  await signIn();
  expect(await greeting()).toBe('Hi Casey');
  await rest();
});

test('greets a returning customer by name, even if the chat is opened before the session is renewed', async () => {
  await simulateRestart();
  const { store, rest } = testApp();
  // This isn't awaited yet, so that the chat begins to open before the lines below renew the
  // session and load the account.
  const opening = greeting();
  await authenticateUser();
  store.dispatch(getAccountInfo());
  expect(await opening).toBe('Hi Casey');
  await rest();
});

test('doesn’t keep a cleaned chat for the next shopper if the first one has left meanwhile', async () => {
  const { rest } = await newGuest(sandbox().world);
  const ofGuest = (await openChat()) as ChatPage;
  await signIn();
  // The guest's page was opened before the sign-in, so it may no longer mark the stored chat data
  // as the shopper's own.
  expect(keepChatData(ofGuest)).toBe(false);
  const ofCustomer = (await openChat()) as ChatPage;
  expect(ofCustomer.hasOwnData).toBe(false);
  expect(keepChatData(ofCustomer)).toBe(true);
  expect(await openChat()).toMatchObject({ hasOwnData: true });
  await rest();
});

test('doesn’t open the chat with another session when none is available', async () => {
  await AuthService.deleteAuth();
  const { rest } = testApp();
  sandbox().trouble({ path: '/v5/auth/guest', status: 500 });
  expect(await openChat()).toBeNull();
  await rest();
});
