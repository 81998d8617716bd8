/*
 * Walks through the shop's pages and, at each stop, has `expectSameOnPhone` demand that
 * `phoneDifferences` finds nothing. A test first prepares the sandbox or signs a customer in, then
 * opens a page, waits for something that shows the wanted content has arrived, and compares. Those
 * waits matter, because a comparison covers just what is on the page at that moment. Dialogs,
 * menus and filled-in forms are therefore opened first and compared in that state.
 */
import type { Page } from '@playwright/test';
import { catalogue } from '../sandbox/catalogue/catalogue';
import { orders } from '../sandbox/orders/orders';
import { remoteConfig } from '../sandbox/routes/remoteConfig';
import { comeBackAs, expect, skipOnboarding, test } from './app';
import { phoneDifferences } from './phone-layout/bundle';

/** Expects the phone's layout engine to lay out the page as the browser does. */
async function expectSameOnPhone(page: Page) {
  // The browser only estimates the height of content below the screen, unless told to render it.
  await page.addStyleTag({ content: '* { content-visibility: visible !important; }' });
  // Polling gives a page that is still settling time to reach an empty list. A difference that
  // lasts fails the test, with the list itself in the message.
  await expect.poll(() => phoneDifferences(page)).toEqual([]);
}

test.use({ viewport: { width: 360, height: 800 } });

test('the welcome, sign-in, sign-up and store finder pages are laid out on the phone as in the browser', async ({
  page,
  sandbox,
}) => {
  sandbox.trouble({ path: '/v5/stores', empty: true });
  await page.goto('/');
  const skip = page.getByText('Skip');
  await skip.waitFor();
  await expectSameOnPhone(page);
  await page.getByRole('button', { name: 'Sign In' }).click();
  await page.getByText('Use Fingerprint recognition').waitFor();
  await expectSameOnPhone(page);
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Sign up with Email' }).last().click();
  // The checkbox is ticked before the wait for Birth Month, so the form is compared with that
  // field in place.
  await page.getByRole('checkbox').click();
  await page.getByText('Birth Month').waitFor();
  await expectSameOnPhone(page);
  await page.keyboard.press('Escape');
  await skip.click();
  const allStores = page.getByRole('button', { name: 'Search All Stores' });
  await allStores.waitFor();
  await expectSameOnPhone(page);
  await allStores.click();
  await page.getByText('Millbrook', { exact: true }).waitFor();
  await expectSameOnPhone(page);
});

test('the shop is laid out on the phone as in the browser', async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs('casey.cardwell', page, sandbox);
  await page.goto('/');
  await page.getByText('Order #Q1000241').waitFor();
  await page.getByRole('button', { name: 'Show my store information' }).click();
  await expectSameOnPhone(page);
  await page.getByText('Search Products').click();
  await page.getByRole('searchbox').fill('tent');
  await expectSameOnPhone(page);
  await page.goto('/plp/category=footwear');
  const filters = page.getByRole('button', { name: /^Filters/ });
  await filters.waitFor();
  await expectSameOnPhone(page);
  await filters.click();
  await page.getByText('Brand').last().waitFor();
  await expectSameOnPhone(page);
});

test('products are laid out on the phone as in the browser', async ({ page, sandbox }) => {
  await skipOnboarding(page);
  // The id is looked up by product name in this sandbox's own catalogue, so the test doesn't
  // depend on a particular id.
  await page.goto(`/p/${catalogue(sandbox.world).named('Quillfoot Spectrum Sneakers').id}`);
  await page.getByRole('button', { name: 'Wide' }).click();
  await expectSameOnPhone(page);
  await page.getByText('See all').click();
  await page.getByRole('searchbox').waitFor();
  await expectSameOnPhone(page);
  await page.goto('/p/GiftCard');
  await page.getByRole('button', { name: 'Custom', exact: true }).click();
  await expectSameOnPhone(page);
});

test('saved lists are laid out on the phone as in the browser', async ({ page, sandbox }) => {
  await skipOnboarding(page);
  await comeBackAs('casey.cardwell', page, sandbox);
  await page.goto('/cart');
  await page.getByText('My Saved Items').waitFor();
  await expectSameOnPhone(page);
  await page.goto(`/p/${catalogue(sandbox.world).named('Oakhollow Fireside Chair').id}`);
  await page.getByRole('button', { name: 'Select color Charcoal' }).click();
  await page.getByRole('button', { name: 'SavedList' }).click();
  await page.getByText('Summer trip').waitFor();
  await expectSameOnPhone(page);
  await page.getByText('Create New List').click();
  // This waits until the form for a new list is open and has taken the focus, so the comparison
  // doesn't run on the menu before it.
  await expect(page.getByLabel('List Name')).toBeFocused();
  await expectSameOnPhone(page);
  await page.goto('/saved');
  await page.getByText('Summer trip').waitFor();
  await expectSameOnPhone(page);
  await page.getByText('Summer trip').click();
  // The list's name was already on the previous page and couldn't tell the two apart. A detail of
  // a saved item shows that the list itself has opened.
  await page.getByText('Size: 2 Person').waitFor();
  await expectSameOnPhone(page);
});

test('the cart is laid out on the phone as in the browser', async ({ page, sandbox }) => {
  // Changed before the app first loads, so that the setting is in place when the configuration is
  // asked for.
  remoteConfig(sandbox.world).giftCardQuickAddPlacement = 'bottom';
  // Same width as in the other tests, but 6000 pixels high instead of 800, so that far more of the
  // cart is on screen at once.
  await page.setViewportSize({ width: 360, height: 6000 });
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByRole('button', { name: '$25' }).click();
  await expectSameOnPhone(page);
  await comeBackAs('flynn.fuller', page, sandbox);
  // Session storage survives a navigation within the same tab, so what the signed-out visit left
  // there would still be found after signing in. It has to be cleared while the app's page is
  // open, since storage belongs to the page's origin.
  await page.evaluate(() => sessionStorage.clear());
  await page.goto('/');
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByRole('checkbox', { name: /^I agree/ }).waitFor();
  await expectSameOnPhone(page);
});

test('the account and support pages are laid out on the phone as in the browser', async ({
  page,
  sandbox,
}) => {
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText("Let's get started").waitFor();
  await expectSameOnPhone(page);

  await comeBackAs('casey.cardwell', page, sandbox);
  await page.evaluate(() => sessionStorage.clear());
  // Reloading drops what the signed-out page held in memory; the cleared session storage alone
  // wouldn't do that.
  await page.reload();
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('View List').waitFor();
  await expectSameOnPhone(page);
  await page.getByRole('button', { name: 'Customer Support' }).click();
  await page.getByText('How can we help you today?').waitFor();
  await expectSameOnPhone(page);
});

test('the order tracker is laid out on the phone as in the browser', async ({ page, sandbox }) => {
  const order = orders(sandbox.world).find(({ number }) => number === 'Q1000229');
  // Changes the order in place, before the customer signs in and the app loads. If no order has
  // that number, the fields land on a throwaway object and nothing is changed.
  Object.assign(order ?? {}, { pickup: { type: 2 } });
  const button = (name: string) => page.getByRole('button', { name });
  await skipOnboarding(page);
  await comeBackAs('casey.cardwell', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Purchase History').click();
  await button('order number Q1000229').click();
  await button('Track Order').click();
  await button("I'm on my way").waitFor();
  await expectSameOnPhone(page);
  await button("I'm on my way").click();
  // Each stage of the pickup appears after the button of the one before is pressed, so these steps
  // can't be reordered. Truck is waited for as a sign that the stage is there, not pressed.
  await button('Truck').waitFor();
  await expectSameOnPhone(page);
  await button('Continue').click();
  await button("I'm Here").click();
  await page.getByLabel('Parking spot').fill('7');
  await expectSameOnPhone(page);
  await button('Confirm').click();
  await page.getByText('Show the employee this screen.').waitFor();
  await expectSameOnPhone(page);
});

test('the design system is laid out on the phone as in the browser', async ({ page }) => {
  await skipOnboarding(page);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('button', { name: 'Open developer screen' }).click();
  await page.getByRole('button', { name: 'More information' }).click();
  await expectSameOnPhone(page);
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  for (const demo of ['Buttons', 'Form Inputs', 'Carousel View', 'Haptics', 'Image Picker']) {
    await page.getByRole('button', { name: demo }).click();
    // The developer screen already has a button with the demo's name, so the heading is what
    // proves that the demo has opened.
    await page.getByRole('heading', { name: demo }).waitFor();
    await expectSameOnPhone(page);
    // Goes back to the developer screen, where the next round looks for its button.
    await page.keyboard.press('Escape');
  }
});

// The last step both checks and empties `consoleErrors`: `splice(0)` takes out all entries, and
// there must have been at least one.
test('every kind of content module is laid out on the phone as in the browser', async ({
  page,
  consoleErrors,
}) => {
  await page.setViewportSize({ width: 360, height: 16_000 });
  await skipOnboarding(page);
  await page.goto('/screen/samples');
  await page.getByText('personalized-recommender').waitFor();
  await expectSameOnPhone(page);
  // One sample refers to a picture that doesn't exist.
  expect(consoleErrors.splice(0)).not.toEqual([]);
});

test("a customer's own pages are laid out on the phone as in the browser", async ({
  page,
  sandbox,
}) => {
  // Names match by substring unless `exact` is set, so a loose "Save" would also match "Saved
  // Payments".
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await skipOnboarding(page);
  await comeBackAs('casey.cardwell', page, sandbox);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await press('Saved Payments');
  await page.getByText('Payment method expired').waitFor();
  await expectSameOnPhone(page);
  await page.keyboard.press('Escape');
  await press('Personal Info');
  await page.getByText('Delete My Account').waitFor();
  await expectSameOnPhone(page);
  await page.keyboard.press('Escape');
  await press('Shipping Addresses');
  await page.getByText('27 Quarry Road').waitFor();
  await expectSameOnPhone(page);
  await press('Add address');
  // Nothing has been typed yet, so this compares what the form shows when it is saved empty.
  await press('Save');
  await expectSameOnPhone(page);
});
