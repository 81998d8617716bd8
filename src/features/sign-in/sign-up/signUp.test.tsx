/*
 * Fills in and submits the real sign-up form against a sandbox, then checks the messages, the
 * focus, the store and the account that was made. Before each test the form is drawn with a new
 * store. Tests go through submit(), which enters a valid set of required values with the test's
 * own values on top, so each test names only what matters to it.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { CUSTOMERS } from '@/testing/session';
import { testStore } from '@/testing/store';
import { accounts, PASSWORD } from '../../../../sandbox/accounts';
import { SignUpEmailView } from './SignUpEmailView';

const sandbox = testSandbox();
const onAuthSuccess = vi.fn();
let app: ReturnType<typeof testStore>;

const Form = () => <SignUpEmailView onAuthSuccess={onAuthSuccess} />;

beforeEach(async () => {
  onAuthSuccess.mockClear();
  app = testStore({ stores: () => ({ selectedStoreId: '' }) });
  drawScreens(app.store, { Form });
  // Wait for the form's own first focus. If it came later, it could take the focus from the field
  // that a test expects to have it.
  await vi.waitFor(() => expect(document.activeElement).toBe(screen.getByLabelText('First Name')));
});

const FILLED = {
  'First Name': 'Ira',
  'Last Name': 'Inlet',
  'Email input': 'ira.inlet@quorvel.example',
  'Password input': PASSWORD,
};

const enter = (label: string, text: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value: text } });

async function submit(values: Record<string, string> = {}) {
  // Later values win: a Last Name of three spaces replaces "Inlet", and the other defaults stay.
  for (const [label, text] of Object.entries({ ...FILLED, ...values })) enter(label, text);
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Sign Up' })));
}

/**
 * Label, entered text and expected message. Several values miss their rule narrowly: 36 characters
 * where 35 are allowed, or a zip code of four digits. The first name isn't listed, so the last
 * name is the first field with an error.
 */
const WRONG = [
  ['Last Name', '   ', 'Last name is required'],
  ['Email input', 'ira', 'Invalid email format'],
  ['Password input', 'trailhead', 'Must contain at least one uppercase letter'],
  ['Address', 'x'.repeat(36), 'Address must be 35 characters or less'],
  ['Apartment, Suite, Unit, Etc.', 'x'.repeat(36), 'Apt/unit must be 35 characters or less'],
  ['Zip Code input', '5534', 'Invalid Zip'],
  ['Phone Number', '5555555555', 'Invalid phone number'],
] as const;

test('shows errors at their fields, and focuses the first one', async () => {
  // fromEntries uses the first two items of each row as label and text, and ignores the message.
  await submit(Object.fromEntries(WRONG));
  for (const [, , message] of WRONG) {
    expect(screen.getByText(message, { exact: false })).toBeTruthy();
  }
  expect(document.activeElement).toBe(screen.getByLabelText('Last Name'));
  // The failed validation kept the form from starting a registration.
  expect(app.store.getState().registration.isPending).toBe(false);
});

test('keeps the entered birthday when its fields disappear because the shopper wants no emails', async () => {
  const box = screen.getByRole('checkbox');
  fireEvent.click(box);
  fireEvent.click(screen.getByRole('button', { name: 'Birth Month' }));
  fireEvent.click(await screen.findByText('3'));
  // The second click clears the checkbox, which removes the birthday fields after a month was
  // chosen.
  fireEvent.click(box);
  expect(screen.queryByRole('button', { name: 'Birth Month' })).toBeNull();
  // An address of 35 characters is the longest that passes.
  await submit({ Address: 'x'.repeat(35) });
  await vi.waitFor(() => expect(onAuthSuccess).toHaveBeenCalledOnce());
  const made = [...accounts(sandbox().world).values()].at(-1)?.record;
  // The month is still sent, although the shopper gets no emails.
  expect(made).toMatchObject({ firstName: 'Ira', birthdayMonth: 3, addToEmailList: false });
});

test('focuses the email field when the address already has an account', async () => {
  await submit({ 'Email input': CUSTOMERS.cardHolder, 'Password input': `${PASSWORD}!` });
  expect(await screen.findByText('Username already taken')).toBeTruthy();
  expect(document.activeElement).toBe(screen.getByLabelText('Email input'));
  // The toast keeps the reason as it was received, while the field shows the form's own wording.
  expect(app.store.getState().toasts.toasts[0]?.message).toContain('already in use');
  expect(onAuthSuccess).not.toHaveBeenCalled();
});
