/*
 * Checks what remains in the app when a session ends without a sign-out and somebody signs in
 * again. Most tests leave something unfinished, such as a chat, an address or a question, and call
 * `loseSession` first for the same customer, who must find it as it was, and then in some tests
 * for another, who must not. Others cover guests, the browser's history and an interrupted
 * sign-out. The shown page is compared with the sandbox's own state where the contents of a cart
 * matter.
 */
import type { Locator, Page } from '@playwright/test';
import { cartOf } from '../sandbox/cart/cart';
import { catalogue } from '../sandbox/catalogue/catalogue';
import type { Sandbox } from '../sandbox/server';
import { expect, lookAway, openAs, signIn, test } from './app';
import { addChair, button, checkOutAs } from './buying';

/** Ends the session by failing every refresh, then signs in as `nextCustomer`. */
async function loseSession(page: Page, sandbox: Sandbox, nextCustomer: string) {
  // The trouble has to be in place before `lookAway`, after which the app is expected to ask for a
  // new sign-in.
  sandbox.trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await lookAway(page);
  await page.getByText('Login', { exact: true }).click();
  await signIn(page, nextCustomer);
  // Waits until the sign-in form is gone, so that the caller's next checks look at the page that
  // follows it.
  await expect(page.getByLabel('Password input')).toHaveCount(0);
}

test('after a lost session, a chat is still open for the same customer but not for another', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await openAs('casey.cardwell', page, sandbox);
  await page.getByRole('tab', { name: 'Account' }).click();
  await button(page, 'Customer Support').click();
  await button(page, 'Continue').click();
  // A frame locator is resolved anew at each use, so `chat` also finds the frame that is opened
  // later for Nora.
  const chat = page.frameLocator('iframe[title="Web page"]');
  await expect(chat.getByText('Hi Casey')).toBeVisible();
  // The message is typed but not sent, so finding it after the next sign-in shows that the chat
  // stayed open and wasn't just started again.
  await chat.getByLabel('Message').fill('Where is my order?');

  await loseSession(page, sandbox, 'casey.cardwell');
  await expect(chat.getByLabel('Message')).toHaveValue('Where is my order?');

  await loseSession(page, sandbox, 'nora.newell');
  // Counts the frames instead of checking that none is visible, because a hidden one would still
  // hold Casey's chat.
  await expect(page.locator('iframe[title="Web page"]')).toHaveCount(0);
  await button(page, 'Customer Support').click();
  await button(page, 'Continue').click();
  await expect(chat.getByText('Hi Nora')).toBeVisible();
  // Empties the fixture's own array. Assigning a new array would change only this test's variable.
  consoleErrors.length = 0;
});

test('the products and the address of one customer never get into the next customer’s cart', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const [nora, riley] = ['nora.newell', 'riley.rowan'];
  // Both customers get the same chair, so a mix of their carts would show in the number of items
  // or in the quantity.
  for (const shopper of [nora, riley]) addChair(sandbox, shopper);
  await checkOutAs(nora, page, sandbox);
  await button(page, /shipping address/i).click();
  const street = page.getByLabel('Street address', { exact: true });
  await street.fill('5 Elm Way');

  // Nora comes back first, because Riley's sign-in removes the form and there would be no address
  // left to find.
  await loseSession(page, sandbox, nora);
  await expect(street).toHaveValue('5 Elm Way');

  await loseSession(page, sandbox, riley);
  await expect(street).toHaveCount(0);
  const chair = page.getByText('Oakhollow Rocker Chair');
  await expect(chair).toBeVisible();

  // The browser's forward button leads to the sign-in page, but not to the form that was below it.
  for (let i = 0; i < 3; i += 1) await page.goForward();
  // Three steps can be more than the history holds; `goForward` does nothing when it has reached
  // the end.
  await expect(page.getByLabel('Password input')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(chair).toBeVisible();
  await expect(street).toHaveCount(0);

  await button(page, 'Checkout').click();
  await expect(button(page, 'Preview Order')).toBeVisible();
  const cart = cartOf(sandbox.world, riley);
  // `toMatchObject` also compares the length of an array. Nora's chair would make this two items,
  // or one with a quantity of 2, and either fails.
  expect(cart.items).toMatchObject([{ quantity: 1 }]);
  // Searches the whole cart as text, so Nora's name is found in whichever field it ended up.
  expect(JSON.stringify(cart)).not.toContain('Nora');
  consoleErrors.length = 0;
});

test('after a lost session, an unfinished question is still there for the same customer', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  const tent = catalogue(sandbox.world).named('Tarnfell Ridgeline Tent');
  await openAs('casey.cardwell', page, sandbox, `/p/${tent.id}`);
  await page
    .getByText(/Q&A|Questions/)
    .first()
    .click();
  await button(page, 'Post a Question').click();
  const question = page.getByLabel('Type your question here...');
  await question.fill('Does it keep out mosquitoes?');

  await loseSession(page, sandbox, 'casey.cardwell');
  await expect(question).toHaveValue('Does it keep out mosquitoes?');
  // Goes on to the next step, to see that the restored form still works and knows who is signed
  // in.
  await button(page, 'Continue').click();
  await expect(page.getByLabel('First name')).toHaveValue('Casey');
  consoleErrors.length = 0;
});

/** Each opens a form from a product's page, and returns its last field. */
const FORMS: Record<string, (page: Page) => Promise<Locator>> = {
  async 'the nickname of a review'(page) {
    await button(page, 'product reviews').click();
    await button(page, 'Write a review').click();
    await page.getByRole('radio', { name: '5 stars' }).click();
    await button(page, 'Tell Us What You Think').click();
    await page.getByLabel('Review', { exact: true }).fill('It has never creaked.');
    await button(page, 'Done').click();
    // Doesn't finish the review yet: the form asks for the nickname after this.
    await button(page, 'Submit Review').click();
    return page.getByLabel('Nickname');
  },
  async 'the name of a new list'(page) {
    await page.getByRole('tab', { name: 'Saved' }).click();
    await button(page, 'Create a new list').click();
    return page.getByLabel('List Name');
  },
};

// Makes one test for each form, with the key as part of its title. A new form needs only an entry
// in `FORMS`, whose function must leave its last field on the screen.
for (const [what, begin] of Object.entries(FORMS)) {
  test(`after a lost session, only the same customer finds ${what} as typed`, async ({
    page,
    sandbox,
    consoleErrors,
  }) => {
    const chair = catalogue(sandbox.world).named('Oakhollow Rocker Chair');
    await openAs('casey.cardwell', page, sandbox, `/p/${chair.id}`);
    const field = await begin(page);
    await field.fill('Trailfox');

    await loseSession(page, sandbox, 'casey.cardwell');
    await expect(field).toHaveValue('Trailfox');

    // Has to come after the check for Casey, since the form doesn't survive another customer's
    // sign-in.
    await loseSession(page, sandbox, 'nora.newell');
    await expect(field).toHaveCount(0);
    consoleErrors.length = 0;
  });
}

test('after a lost session, a guest does not see the name that a customer gave a new list', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await openAs('casey.cardwell', page, sandbox);
  await page.getByRole('tab', { name: 'Saved' }).click();
  await button(page, 'Create a new list').click();
  const name = page.getByLabel('List Name');
  await name.fill('Surprise for Nora');

  // Doesn't use `loseSession`, which would sign somebody in. Here the shopper turns the sign-in
  // page down and goes on as a guest.
  sandbox.trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await lookAway(page);
  await expect(page.getByRole('heading', { name: 'Sign In', exact: true })).toBeVisible();
  await expect(name).toBeHidden();
  await button(page, 'Back').click();
  await expect(page.getByRole('tab', { name: 'Saved' })).toBeVisible();
  consoleErrors.length = 0;
});

test('after a lost session, the browser’s forward button does not open the customer’s pages', async ({
  page,
  sandbox,
  consoleErrors,
}) => {
  await openAs('casey.cardwell', page, sandbox);
  await page.getByRole('tab', { name: 'Account' }).click();
  await page.getByText('Purchase History').click();
  await button(page, 'order number Q1000229').waitFor();
  // Going back leaves the purchase history one step ahead, where the forward button will look for
  // it after the session is lost.
  await page.goBack();
  await expect(button(page, 'Customer Support')).toBeVisible();

  sandbox.trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await lookAway(page);
  const guestPage = page.getByText('Or create an account', { exact: true });
  await expect(guestPage).toBeVisible();
  await page.goForward();
  await expect(guestPage).toBeVisible();
  consoleErrors.length = 0;
});

test('a sign-out during which the app is closed leaves the next guest an empty cart', async ({
  page,
  sandbox,
}) => {
  const customer = 'casey.cardwell';
  addChair(sandbox, customer);
  await openAs(customer, page, sandbox);
  const cart = page.getByRole('tab', { name: 'Cart' });
  await expect(cart).toContainText('1');
  await page.getByRole('tab', { name: 'Account' }).click();
  // Keeps the sign-out from being answered, so that the reload below interrupts it.
  sandbox.trouble({ path: '/v5/auth/logout', drop: 'request', delay: 60_000 });
  // Starts to wait before the click, because a request that is sent before the wait begins would
  // be missed. The same goes for the cart's response and the reload.
  const sent = page.waitForRequest('**/v5/auth/logout');
  await page.getByRole('button', { name: 'Sign Out' }).click();
  await sent;

  const loaded = page.waitForResponse('**/v5/cart');
  await page.reload();
  await loaded;
  await page.getByRole('tab', { name: 'Account' }).click();
  await expect(page.getByRole('heading', { name: "Let's get started" })).toBeVisible();
  // The exact text leaves no room for a count, such as the "1" that the tab contained before.
  await expect(cart).toHaveText('Cart');
  // The guest's cart is empty because it is another cart: the customer's chair is still in the
  // sandbox.
  expect(cartOf(sandbox.world, customer).items).toHaveLength(1);
});
