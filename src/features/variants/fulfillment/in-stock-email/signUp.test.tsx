/*
 * Runs the sign-up form against the sandbox server, for a known customer and for a shopper without
 * details. The tests follow the entries through validation, the request and the answer, and check
 * both the screen and the list of SKUs in the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { expect, test } from 'vitest';
import { selectToast } from '@/core/messages/toasts';
import { shopperForgotten } from '@/core/store/shopper';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { catalogue } from '../../../../../sandbox/catalogue/catalogue';
import { ProductDetailsSignUpForm } from './ProductDetailsSignUpForm';
import { selectSignedUpSkus } from './slice';

const sandbox = testSandbox();
/**
 * Without these details, draw shows the form with empty fields.
 */
const ana = { customerId: '1', firstName: 'Ana', lastName: 'Lopez', email: 'ana@quorvel.example' };

/**
 * Looks the input up again on each call, which matters after a new key has replaced the form's
 * elements.
 */
const field = (name: string) => screen.getByLabelText<HTMLInputElement>(name);
const signUp = () => userEvent.click(screen.getByRole('button', { name: 'Sign Up' }));

async function draw(customer = {}) {
  // Any SKU that the sandbox knows will do, so the first one is taken.
  const sku = catalogue(sandbox().world).products[0]?.variants[0]?.sku ?? '';
  const { store } = await drawFor(customer, <ProductDetailsSignUpForm productId={sku} />);
  const toast = () => selectToast(store.getState())?.message;
  return { sku, store, toast };
}

test('fills in the customer’s details, and remembers the sign-up', async () => {
  const { sku, store, toast } = await draw(ana);
  expect(screen.getByText(/currently out of stock/)).toBeTruthy();
  expect(field('First Name').value).toBe('Ana');
  await signUp();
  // The toast appears only after the server's answer, so the checks of the store and the emptied
  // field have to come after it.
  await waitFor(() => expect(toast()).toMatch('Thank you for signing up!'));
  expect(selectSignedUpSkus(store.getState())).toEqual([sku]);
  expect(screen.getByText(/already signed up/)).toBeTruthy();
  expect(field('Email input').value).toBe('');
});

test('clears the customer’s details from the form when the shopper changes', async () => {
  const { store } = await draw(ana);
  // An edited field must be cleared too, not just the values that were filled in from the account.
  fireEvent.change(field('Last Name'), { target: { value: 'Lopez-Garcia' } });
  act(() => void store.dispatch(shopperForgotten('customer')));
  for (const name of ['First Name', 'Last Name', 'Email input']) expect(field(name).value).toBe('');
});

test('sends the form only when it is complete, and keeps the entries if the server refuses it', async () => {
  const { sku, store, toast } = await draw();
  // Each field breaks a different rule: the space inside "Ana Maria" isn't a letter, the last name
  // is empty, and the address has no ending after "quorvel".
  fireEvent.change(field('First Name'), { target: { value: 'Ana Maria' } });
  fireEvent.change(field('Email input'), { target: { value: 'ana@quorvel' } });
  await signUp();
  expect(await screen.findByText('Alphabetic characters only')).toBeTruthy();
  expect(screen.getByText('Last Name is required')).toBeTruthy();
  expect(screen.getByText('Must be valid email address')).toBeTruthy();

  // Matches the path with this SKU, so it also proves that the SKU is part of the request.
  sandbox().trouble({
    path: `/v5/products/notification-form/${sku}`,
    status: 400,
    body: { message: 'Not this one' },
  });
  // Keyboards add a space after a suggested word.
  fireEvent.change(field('First Name'), { target: { value: 'Ana ' } });
  fireEvent.change(field('Last Name'), { target: { value: 'Lopez' } });
  // Typing continues after "ana@quorvel" and completes the address. Enter then sends the form
  // without the button.
  await userEvent.type(field('Email input'), '.example{Enter}');
  await waitFor(() => expect(toast()).toBe('Not this one'));
  expect(field('Email input').value).toBe('ana@quorvel.example');
  // A refused request must leave no trace in the store.
  expect(selectSignedUpSkus(store.getState())).toEqual([]);
});
