/*
 * Tests the protection row against the sandbox, with a guest who has one item in the cart. The
 * switching cases compare two sides, what the checkbox shows and what the sandbox's cart holds,
 * because the two could differ after a failed request. Both tests wait for app.rest before their
 * last checks.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { AuthService } from '@/api/session/AuthService';
import { addToCart } from '@/features/cart/adding/addToCart';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { newGuest } from '@/testing/guest';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { cartOf } from '../../../../sandbox/cart/cart';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import type { Trouble } from '../../../../sandbox/http/trouble';
import { RouteProtectionCheckbox } from './RouteProtectionCheckbox';

const sandbox = testSandbox();
let app: Awaited<ReturnType<typeof newGuest>>;

// Each test gets a new guest and a newly filled cart, as switching protection changes the cart.
beforeEach(async () => {
  app = await newGuest(sandbox().world);
  const [variant] = catalogue(sandbox().world).named('Wendmark Squall Lite Jacket').variants;
  const payload = { addToCartType: AddToCartTypes.SHIP, itemId: variant?.sku ?? '' };
  await app.store.dispatch(addToCart({ payload }));
  await app.rest();
});

const SWITCH = { path: '/v5/cart/*/route-protection' };

// The last value is the expected final state. When only the answer is lost, the sandbox has
// already made the change, so the checkbox has to end up on as well.
test.each<[string, Trouble[], boolean]>([
  ['is on', [], true],
  ['is still off if the server refuses', [{ ...SWITCH, status: 500 }], false],
  ['is on even if the response was lost', [{ ...SWITCH, drop: 'answer' }], true],
])('after two quick taps, package protection %s', async (_, troubles, isOn) => {
  for (const trouble of troubles) sandbox().trouble(trouble);
  drawScreens(app.store, { Cart: RouteProtectionCheckbox });
  fireEvent.click(screen.getByRole('checkbox'));
  // The second tap lands on the text beside the checkbox, which shares its handler. It has to be
  // ignored while the first is pending, or protection could be switched off again.
  fireEvent.click(screen.getByText('Shipping Protection'));
  await act(app.rest);
  expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe(String(isOn));
  const { isProtected = false } = cartOf(sandbox().world, AuthService.customerId ?? '');
  expect(isProtected).toBe(isOn);
});

test('reading the explanation doesn’t turn package protection on', async () => {
  drawScreens(app.store, { Cart: RouteProtectionCheckbox });
  // Leaves out what was started earlier, such as filling the cart.
  const before = app.started.length;
  fireEvent.click(screen.getByRole('button', { name: 'About Shipping Protection' }));
  // The sheet is a React descendant of the pressable text area, so a tap inside it could bubble up
  // and switch protection.
  fireEvent.click(await screen.findByText("We've got you covered."));
  await act(app.rest);
  expect(app.started.slice(before)).not.toContain('updateRouteOnCart');
});
