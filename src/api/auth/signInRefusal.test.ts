/*
 * Checks for whom marketing events are sent when a sign-in is refused or an account is created,
 * and whose profile the phone has afterwards. `marketing` works this out by replaying the reported
 * calls in order. `beforeEach` empties the reports only after the new guest is ready, so that the
 * calls made until then don't count.
 */
import { beforeEach, expect, test } from 'vitest';
import { dispatch } from '@/core/store/store';
import { Marketing } from '@/platform/services/marketing';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { CUSTOMERS, signIn } from '@/testing/session';
import { accounts, PASSWORD } from '../../../sandbox/accounts';
import { enrollUser } from '../registration/operations';

const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;

beforeEach(async () => {
  app = await newGuest(sandbox().world);
  globalThis.__reports = [];
});

/** The phone's marketing profile after all calls, and the profile that each event was sent for. */
function marketing() {
  let profile: Record<string, unknown> = {};
  const events: Record<string, unknown> = {};
  for (const { call, details } of globalThis.__reports ?? []) {
    const [first] = details;
    if (call === 'setProfile') profile = { ...(first as object) };
    if (call === 'setExternalId') profile.id = first;
    if (call === 'resetProfile') profile = {};
    // Copied, because `setExternalId` changes the profile in place and would otherwise add its id
    // to earlier events.
    if (call === 'createEvent') events[String(first)] = { ...profile };
  }
  return { profile, events };
}

test.each([
  ['verify the account', 'Verify Account', CUSTOMERS.unverified],
  ['choose a new password', 'Password Reset', CUSTOMERS.passwordReset],
])('emails the link to %s to its owner, not to the last shopper', async (_, event, email) => {
  Marketing.setProfile({ email: CUSTOMERS.new });
  Marketing.setExternalId('ssc-nora');
  await expect(signIn(email)).rejects.toHaveProperty('raw.data.state');
  // The event has the address alone, so the last shopper's id was gone before it was sent.
  expect(marketing()).toEqual({ profile: {}, events: { [event]: { email } } });
});

test('a customer whose sign-in is refused while they are signed in still gets push messages', async () => {
  await signIn();
  await app.rest();
  const customer = accounts(sandbox().world).get('casey.cardwell');
  // Changes the account only after the first sign-in, so that the second is refused while the
  // customer is signed in. Reporting resets their profile, and loading the account again restores
  // it, hence the second `rest`.
  Object.assign(customer ?? {}, { refusal: 'PasswordResetRequired' });
  await expect(signIn()).rejects.toMatchObject({ status: 403 });
  await app.rest();
  const { profile, events } = marketing();
  expect(events).toEqual({ 'Password Reset': { email: CUSTOMERS.cardHolder } });
  expect(profile).toMatchObject({ email: CUSTOMERS.cardHolder, id: 'ssc-casey.ca' });
});

test('a sign-up emails the link to the new customer', async () => {
  const email = 'ira.inlet@quorvel.example';
  const payload = { firstName: 'Ira', lastName: 'Inlet', email, password: PASSWORD, optin: false };
  await dispatch(enrollUser({ payload }));
  expect(marketing()).toEqual({ profile: {}, events: { 'Verify Account': { email } } });
});
