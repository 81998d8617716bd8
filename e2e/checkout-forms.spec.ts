/*
 * Follows the address and gift forms of the checkout, with attention to focus, messages and what
 * happens to typed text when a save fails. One test goes through as a guest who has nothing saved,
 * the other as a customer whose cart holds a gift from a registry. Failures are set up in the
 * sandbox between attempts on the same open form, so each attempt builds on the text left by the
 * one before.
 */
import { cartOf, carts } from '../sandbox/cart/cart';
import { addProduct } from '../sandbox/cart/changes';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { comeBackAs, expect, skipOnboarding, test } from './app';
import { closeAddedToCart, openCheckout } from './buying';

test('checkout tells a guest what is missing, and an address that fails to save is not lost', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  // Has to be set before the app loads, or checkout would ask the guest to sign in.
  sandbox.remoteConfig.forceAuthedCheckoutEnabled = false;
  await skipOnboarding(page);
  const { id, variants } = catalogue(sandbox.world).named('Oakhollow Rocker Chair');
  await page.goto(`/p/${id}`);
  // The colour's name comes from the catalogue's first variant, so the test doesn't depend on a
  // particular colour.
  await page.getByRole('button', { name: variants[0]?.values.color }).click();
  await page.getByRole('button', { name: 'Add to Cart' }).click();
  await closeAddedToCart(page);
  await openCheckout(page);

  const preview = page.getByRole('button', { name: 'Preview Order' });
  await preview.click();
  await expect(page.getByText('Please add a shipping address.')).toBeVisible();
  await preview.click();
  await page.getByText('Fix').click();

  const field = (label: string) => page.getByLabel(label, { exact: true });
  const save = page.getByRole('button', { name: 'Save' });
  await expect(field('First Name')).toBeFocused();
  // Typed without clicking, so the text arrives only if the form has put the focus there. Enter
  // then has to move on to the next field.
  await page.keyboard.type('Zoë');
  await page.keyboard.press('Enter');
  await expect(field('Last Name')).toBeFocused();
  await page.keyboard.type("O'Brien-Núñez");
  // Leaves so little height that the form must scroll to bring a missing field into view.
  await page.setViewportSize({ width: 360, height: 500 });
  // Moves the focus away, so that finding it in "Phone Number" below is the work of "Save": it
  // goes to a missing field above this one.
  await field('Zip Code input').click();
  await save.click();
  await expect(page.getByText('Zip Code is required')).toBeVisible();
  await expect(field('Phone Number')).toBeFocused();
  await expect(field('Phone Number')).toBeInViewport();
  await field('Phone Number').fill('6125550123');
  await field('Email input').fill('zoe@quorvel.example');
  await field('Street address').fill('5 Élysée Way #4');
  await field('City').fill("Coeur d'Alene");
  await field('Zip Code input').fill('83814');
  // Only the state is missing, so "Save" opens its list.
  await save.click();
  await page.getByLabel('Idaho option is not selected').click();

  // A plain server failure gives a general message, and the form must stay open with its text.
  sandbox.trouble({ path: '/v5/cart/*/shipping-address', status: 503 });
  await save.click();
  // The cart page, which is hidden below, shows the same message.
  const failure = page.getByText('Something went wrong, Please try again later');
  await expect(failure.filter({ visible: true })).toBeVisible();
  await expect(field('Street address')).toHaveValue('5 Élysée Way #4');
  const body = { message: 'We do not ship there' };
  // A refusal that carries a message must show that message instead of the general one.
  sandbox.trouble({ path: '/v5/cart/*/shipping-address', status: 400, body });
  await save.click();
  const notice = page.getByRole('alert').filter({ hasText: body.message, visible: true });
  await expect(notice).toBeInViewport();
  consoleErrors.length = 0;
  // Each failure above was used up by one save, so this third attempt reaches the server with the
  // same entries.
  await save.click();
  await expect(page.getByText("Coeur d'Alene, ID 83814")).toBeVisible();

  // Matches the label alone or followed by a comma and more text, but no longer name that merely
  // begins the same way.
  await page.getByLabel(/^select shipping method(,|$)/).click();
  await page.getByText('Two-Day').click();
  await expect(page.getByText('Two Day: $17.99')).toBeVisible();
  // A guest has no name to look the cart up by, so the first key in the sandbox is taken.
  const [guest = ''] = carts(sandbox.world).keys();
  // No billing address was entered: its name has to come from the shipping address, accents and
  // apostrophe intact.
  expect(cartOf(sandbox.world, guest)).toMatchObject({
    email: 'zoe@quorvel.example',
    billingAddress: { firstName: 'Zoë', lastName: "O'Brien-Núñez" },
    shippingMethod: 'two-day',
  });
});

test('registry gifts ship to the registry’s owner with a message, or to another address', async ({
  page,
  sandbox,
}) => {
  const shopper = 'nora.newell';
  const { id } = catalogue(sandbox.world).named('Emberkettle Hearth Lantern');
  // Put into the cart before the app starts, with the registry's id, which is what brings up the
  // choice to ship to the owner.
  addProduct(sandbox.world, shopper, { sku: id, quantity: 1, registryId: 'registry-hart' });
  await skipOnboarding(page);
  await comeBackAs(shopper, page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByRole('button', { name: 'Checkout' }).click();

  const toRegistry = page.getByRole('checkbox', { name: 'Ship to Hollis Hart' });
  await toRegistry.click();
  await expect(page.getByText('Recipient Shipping')).toBeVisible();
  // Ticking the box must be enough to have an address, without which no shipping method could be
  // chosen.
  await expect(page.getByRole('button', { name: 'select shipping method' })).toBeEnabled();
  await page.getByText('Add a gift message').click();
  // The owner's email has to be filled in already, though the customer never typed it.
  await expect(page.getByLabel("Recipient's Email* input")).toHaveValue(
    'hollis.hart@quorvel.example',
  );
  await page.getByLabel('Gift Message*').fill('For the porch.');
  await page.getByRole('button', { name: 'Add Gift Message' }).click();
  await expect(page.getByText('For the porch.')).toBeVisible();

  // Nora has no saved address to go back to.
  await toRegistry.click();
  await expect(page.getByRole('heading', { name: 'Shipping Address' })).toBeVisible();
  // Cancelling leaves no other address, so the box must be ticked again rather than leave the
  // order without one.
  await page.getByText('Cancel').click();
  await expect(toRegistry).toBeChecked();
});
