/*
 * Fills in the form for a gift card, with mistakes and detours on the way, and compares the
 * request to the cart with what was typed. Requests are recorded before the page opens, so the
 * single one at the end also shows that the refused attempts sent nothing.
 */
import { expect, skipOnboarding, test } from './app';

test('a shopper adds a gift card to the cart, and the form is ready for the next recipient', async ({
  page,
}) => {
  await skipOnboarding(page);
  const sent: unknown[] = [];
  page.on('request', (request) => {
    // The pattern ends at `items`. It matches `cart/1/items`, but not `cart/1/items/2`, which is
    // an existing line.
    if (request.method() === 'POST' && /cart\/[^/]+\/items$/.test(request.url())) {
      sent.push(request.postDataJSON().giftCardInfo);
    }
  });
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const add = () => page.getByRole('button', { name: 'Add to Cart' }).click();
  const amount = page.getByLabel('Custom amount');
  const recipient = page.getByLabel('Recipient E-mail');
  await page.goto('/p/GiftCard');

  await button('Custom').click();
  await expect(page.getByText('Select Amount: Custom')).toBeVisible();
  await button('Birthday design').click();
  await recipient.click();
  await page.keyboard.type('nora@quorvel');
  const tab = (name: string) => page.getByRole('tab', { name });
  await tab('Cart').click();
  await expect(tab('Cart')).toHaveAttribute('aria-selected', 'true');
  await tab('Discover').click();
  // A half-typed address has to survive a visit to another tab.
  await expect(recipient).toHaveValue('nora@quorvel');
  await add();
  await expect(page.getByText('Gift card email recipient must be selected above')).toBeVisible();
  await recipient.click();
  await page.keyboard.type('.example');
  await add();
  const notice = page.getByText('Minimum gift card amount is $1');
  await expect(notice).toBeVisible();
  await amount.fill('0');
  await expect(notice).toHaveCount(2);
  // The dollar sign, the leading zeros and the cents are all dropped: "$0070" followed by ".50"
  // ends up as 70.
  await amount.fill('$0070');
  await amount.pressSequentially('.50');
  await page.getByLabel('Gift Message').fill('Happy trails');
  await expect(amount).toHaveValue('70');
  await button('Email').click();
  await button('Email').click();
  await expect(recipient).toHaveValue('nora@quorvel.example');

  await add();
  await expect.poll(() => sent).toHaveLength(1);
  expect(sent[0]).toMatchObject({
    value: 70,
    recipientEmail: 'nora@quorvel.example',
    message: 'Happy trails',
    giftCardOptionId: 'EGC_Birthday',
  });
  // The recipient is cleared after the card was added, but the design stays chosen.
  await expect(recipient).toHaveValue('');
  await expect(button('Birthday design')).toHaveAttribute('aria-pressed', 'true');
});
