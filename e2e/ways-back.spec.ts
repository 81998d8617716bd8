/*
 * Checks where each way back leads: the button in the header, the phone's back key and the
 * browser's back button. The tests open pages through tabs, lists and links, go back, and then
 * compare the heading or the selected tab. `WAYS_BACK` gives the three ways one form, so that
 * loops can repeat a test for several of them. Other tests cover the cases where the ways differ,
 * such as after several tabs were visited.
 */
import type { Page } from '@playwright/test';
import { catalogue } from '../sandbox/catalogue/catalogue';
import type { Sandbox } from '../sandbox/server';
import { expect, openAs, test } from './app';
import { addChair, button } from './buying';

/**
 * The keys also become part of the test names. Escape stands in for the phone's back key, which a
 * browser doesn't have.
 */
const WAYS_BACK: Record<string, (page: Page) => Promise<unknown>> = {
  'the header': (page) => button(page, /^Back$/).click(),
  'the phone’s back key': (page) => page.keyboard.press('Escape'),
  'the browser’s back button': (page) => page.goBack(),
};
/**
 * A locator is looked up anew at each use, so this finds whichever tab is selected at that moment.
 */
const selectedTab = (page: Page) => page.getByRole('tab', { selected: true });

test('going back from a brand leads to the product that was opened from the cart', async ({
  page,
  sandbox,
}) => {
  addChair(sandbox, 'nora.newell');
  await openAs('nora.newell', page, sandbox, '/cart');
  await button(page, /^Go to Oakhollow Rocker Chair/).click();
  const title = page.getByRole('heading', { name: 'Oakhollow Rocker Chair' });
  await expect(title).toBeVisible();
  // Without `exact`, the product's own name would match too, since it also contains "Oakhollow".
  await page.getByText('Oakhollow', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Oakhollow', exact: true })).toBeVisible();
  await button(page, /^Back$/).click();
  await expect(title).toBeVisible();
  // The product was opened from the cart, so the "Cart" tab must still be selected after the
  // detour to the brand.
  await expect(page.getByRole('tab', { name: 'Cart' })).toHaveAttribute('aria-selected', 'true');
});

test('the browser’s back button leads to the last visited tab, and the back key to the first one', async ({
  page,
  sandbox,
}) => {
  addChair(sandbox, 'nora.newell');
  await openAs('nora.newell', page, sandbox, '/cart');
  await button(page, /^Go to Oakhollow Rocker Chair/).click();
  await page.getByText('Oakhollow', { exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Oakhollow', exact: true })).toBeVisible();
  const tab = (name: string) => page.getByRole('tab', { name });
  // One step back and one forward show that the brand has its own entry in the browser's history.
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Oakhollow Rocker Chair' })).toBeVisible();
  await expect(tab('Cart')).toHaveAttribute('aria-selected', 'true');
  await page.goForward();
  await expect(page.getByRole('heading', { name: 'Oakhollow', exact: true })).toBeVisible();

  await tab('Saved').click();
  await tab('Account').click();
  // The last tab before "Account" was "Saved", but the back key skips it and goes to "Discover",
  // the first tab. The browser's back button would follow the order of the visits.
  await page.keyboard.press('Escape');
  await expect(tab('Discover')).toHaveAttribute('aria-selected', 'true');
});

test('the browser’s back button leads from the search to the home page, also after other tabs', async ({
  page,
  sandbox,
}) => {
  await openAs('nora.newell', page, sandbox);
  const search = button(page, 'Search Products');
  // Visiting another tab first puts an entry before the home page. The history is then "Account",
  // home, search, and the two steps back below pass through it in reverse.
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByRole('tab', { name: 'Discover' }).click();
  await search.click();
  await expect(page.getByRole('searchbox')).toBeVisible();
  await page.goBack();
  await expect(search).toBeVisible();
  await page.goBack();
  await expect(selectedTab(page)).toHaveText('Account');
});

test('the browser’s back button leads to the home page, also after a reload and a step back', async ({
  page,
  sandbox,
}) => {
  await openAs('nora.newell', page, sandbox);
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByRole('tab', { name: 'Saved' }).click();
  await page.reload();
  // The reload starts the app on the first tab, although "Saved" was open before.
  await expect(selectedTab(page)).toHaveText('Discover');
  // Steps back into the history from before the reload. The next tab and the next step back must
  // work from there as usual.
  await page.goBack();
  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(selectedTab(page)).toHaveText('Account');
  await page.goBack();
  await expect(selectedTab(page)).toHaveText('Discover');
});

test('the products of an offer are shown under its name, and going back leads to the offer', async ({
  page,
  sandbox,
}) => {
  await openAs('flynn.fuller', page, sandbox, '/');
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, /^My Offers/).click();
  await button(page, '12% off Camp Week').click();
  await page.getByText('Shop now').click();
  // The offer was opened under "Account", but its products are shown under "Discover". Going back
  // must therefore change the tab as well.
  await expect(page.getByRole('tab', { name: 'Discover' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await expect(page.getByRole('heading', { name: '12% off Camp Week' })).toBeVisible();
  await button(page, /^Back$/).click();
  await expect(page.getByLabel('Shop now')).toBeVisible();
});

test('"Back" and "Cancel" lead from a new registry to the page that opened it', async ({
  page,
  sandbox,
}) => {
  await openAs('riley.rowan', page, sandbox, '/screen/registry');
  const offer = page.getByText('Ask for what you will use');
  // Both locators are made before the form is open. That works because Playwright looks for the
  // element only when it is clicked, once in each round.
  for (const way of [button(page, /^Back$/), page.getByText('Cancel', { exact: true })]) {
    await button(page, 'Create').first().click();
    await expect(page.getByText("Let's Get Started")).toBeVisible();
    await way.click();
    await expect(offer).toBeVisible();
  }
});

test('going back from a saved product leads to the page that opened it', async ({
  page,
  sandbox,
}) => {
  await openAs('casey.cardwell', page, sandbox, '/saved');
  const back = button(page, /^Back$/);
  const product = page.getByRole('heading', { name: 'Tarnfell Cairn 65 Backpack' });
  await page.getByText('Summer trip').click();
  await button(page, /^Tarnfell Cairn 65 Backpack/).click();
  await expect(product).toBeVisible();
  // The first step back leads to the list "Summer trip", and the second one to the overview of
  // saved lists.
  await back.click();
  await expect(page.getByRole('heading', { name: 'Summer trip' })).toBeVisible();
  await back.click();
  await expect(page.getByRole('tab', { name: 'Saved' })).toHaveAttribute('aria-selected', 'true');

  // The same product is now opened from the cart. Going back must lead to the cart, not to the
  // list it was opened from earlier.
  await page.getByRole('tab', { name: 'Cart' }).click();
  await button(page, /^Tarnfell Cairn 65 Backpack/).click();
  await expect(product).toBeVisible();
  await back.click();
  await expect(page.getByRole('tab', { name: 'Cart' })).toHaveAttribute('aria-selected', 'true');
});

// These names must be spelled like the keys of `WAYS_BACK`, including the curly apostrophe. The
// optional call below would skip the step for an unknown name.
for (const way of ['the header', 'the phone’s back key']) {
  test(`${way} leads from a product to its place in the saved list, and then to the account`, async ({
    page,
    sandbox,
  }) => {
    await openAs('casey.cardwell', page, sandbox);
    await page.getByRole('tab', { name: 'Account' }).click();
    await button(page, /^View List/).click();
    const item = button(page, /^Quillfoot Gable Sneakers/);
    await item.click();
    await expect(page.getByRole('heading', { name: 'Quillfoot Gable Sneakers' })).toBeVisible();
    await WAYS_BACK[way]?.(page);
    // Being visible isn't enough here, because an item further down a list counts as visible too.
    // The list must have kept its scroll position.
    await expect(item).toBeInViewport();
    await WAYS_BACK[way]?.(page);
    await expect(page.getByRole('heading', { name: 'Hi Casey' })).toBeVisible();
  });

  test(`${way} leads from "Buy Again" to the order’s tracker, which closes on the home page`, async ({
    page,
    sandbox,
  }) => {
    await openAs('casey.cardwell', page, sandbox);
    await button(page, /^open order tracker/)
      .first()
      .click();
    // The order's number is not written out, only how its heading begins.
    const order = page.getByRole('heading', { name: /^#Q/ });
    await expect(order).toBeVisible();
    await button(page, /^Buy Again/)
      .first()
      .click();
    await expect(button(page, 'Add to Cart')).toBeVisible();
    await WAYS_BACK[way]?.(page);
    await expect(order).toBeVisible();
    // Closing differs from going back: it leads to the home page, whatever was opened from the
    // tracker in between.
    await button(page, 'close').click();
    await expect(button(page, 'Search Products')).toBeVisible();
  });
}

/**
 * Expects the empty form to be open already and ends after the confirmation is closed. How the
 * form is reached depends on whether the shopper has a card, so that is left to the caller.
 */
async function addGiftCard(page: Page, number: string, pin: string) {
  await page.getByLabel('Gift card number').fill(number);
  await page.getByRole('textbox', { name: 'PIN' }).fill(pin);
  await button(page, 'Save Card').click();
  await button(page, 'Done').click();
}

/** Opens a product that can be added to a registry, and chooses its color. */
async function openChair(page: Page, sandbox: Sandbox) {
  // The product's id is looked up by name, so the test doesn't depend on how the catalogue numbers
  // its products.
  const { id } = catalogue(sandbox.world).named('Oakhollow Rocker Chair');
  await openAs('riley.rowan', page, sandbox, `/p/${id}`);
  await button(page, /^Select color/)
    .first()
    .click();
}

// Unlike the loop above, this one covers all three ways, so each test below runs three times.
for (const [name, goBack] of Object.entries(WAYS_BACK)) {
  test(`${name} leads from an added gift card to the wallet that the shopper came from`, async ({
    page,
    sandbox,
  }) => {
    await openAs('nora.newell', page, sandbox);
    await page.getByRole('tab', { name: 'Wallet' }).click();
    // Without a card, the form opens directly.
    await page.getByText(/^Add your gift cards here/).waitFor();
    await button(page, 'Gift Cards').click();
    await addGiftCard(page, '6006490000000000017', '1017');
    await expect(page.getByText('Gift Cards (1)')).toBeVisible();
    // A single step must be enough. The form and its confirmation may not remain as pages between
    // the gift cards and the wallet.
    await goBack(page);
    await expect(selectedTab(page)).toHaveText('Wallet');

    // With one card saved, the list opens instead of the form, so the form needs another press.
    // Its extra step must not lengthen the way back either.
    await button(page, 'Gift Cards').click();
    await button(page, 'add new card').click();
    await addGiftCard(page, '6006490000000000041', '1041');
    await expect(page.getByText('Gift Cards (2)')).toBeVisible();
    await goBack(page);
    await expect(selectedTab(page)).toHaveText('Wallet');
  });

  test(`${name} leads from the registries to the product, also after one was deleted`, async ({
    page,
    sandbox,
  }) => {
    await openChair(page, sandbox);
    await button(page, 'Add to Registry').click();
    await button(page, 'Manage Registries & Wishlists').click();
    await page.getByText('A Roof over the Cabin').click();
    await button(page, 'Registry options').click();
    await button(page, 'Delete Registry').click();
    // The anchors keep "Delete Registry", the button pressed just before, from matching.
    await button(page, /^Delete$/).click();
    await expect(page.getByRole('heading', { name: 'My Registries' })).toBeVisible();
    // The page of the deleted registry must not come up again: one step leads from the list
    // straight to the product.
    await goBack(page);
    await expect(button(page, 'Add to Registry')).toBeVisible();
    await expect(selectedTab(page)).toHaveText('Discover');
  });
}

test('a registry form stays filled in while the shopper looks at the list of registries', async ({
  page,
  sandbox,
}) => {
  // The product stays open under "Discover" while the form is filled in under "Account", so the
  // test can return to it by changing the tab.
  await openChair(page, sandbox);
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, /^Registr/).click();
  await button(page, 'Create Registry').click();
  const partner = page.getByLabel('Co-Registrant First Name');
  await partner.fill('Jules');
  await page.getByRole('tab', { name: 'Discover' }).click();

  await button(page, 'Add to Registry').click();
  // This opens the list of registries from the product, while the form under "Account" is still
  // unfinished.
  await button(page, 'Manage Registries & Wishlists').click();
  await expect(page.getByRole('heading', { name: 'My Registries' })).toBeVisible();
  await button(page, /^Back$/).click();
  await expect(selectedTab(page)).toHaveText('Discover');
  await page.getByRole('tab', { name: 'Account' }).click();
  // The name was never saved, so it can only be here if the form itself was kept.
  await expect(partner).toHaveValue('Jules');
});

test('going back from the products that an empty registry suggests leads to the registry', async ({
  page,
  sandbox,
}) => {
  await openAs('riley.rowan', page, sandbox, '/registry');
  await page.getByText('A Roof over the Cabin').click();
  const explore = button(page, 'Start Exploring');
  await explore.click();
  const back = button(page, /^Back$/);
  await expect(page.getByText('Filters (0)')).toBeVisible();
  // The way to the results led through the search, so the first step back shows its field and the
  // second one the registry.
  await back.click();
  await expect(page.getByRole('searchbox')).toBeVisible();
  await back.click();
  await expect(explore).toBeVisible();
  // The registry belongs to "Account", so that tab must be selected again after the search for
  // products.
  await expect(selectedTab(page)).toHaveText('Account');
});
