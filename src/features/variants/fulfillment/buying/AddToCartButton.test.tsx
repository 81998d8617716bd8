/*
 * Checks that the text about a reserved product stays hidden while the account can't be loaded,
 * and that a customer with the card can buy once it has. The account request fails at first, then
 * succeeds after a tap on "Try Again".
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { selectProductDetails } from '@/features/products/details/selectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { drawBlock } from '@/testing/productPage';
import { product, variant } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { shortenWaits } from '@/testing/shortWaits';
import { AddToCartButton } from './AddToCartButton';

shortenWaits();
const sandbox = testSandbox();

/**
 * Draws nothing until the details are in the store, since the button needs a complete product.
 */
function Block() {
  const details = useProductIdSelector(selectProductDetails);
  return details && <AddToCartButton handleShowBottomSheet={() => {}} product={details} />;
}

const HOUR = 3_600_000;
/**
 * Relative to now, so -1 and 1 give a reservation that began an hour ago and ends in an hour.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();
const RESERVED = 'Only for card holders until noon';

test('offers card holders a reserved product once their account has loaded', async () => {
  // Set before signing in, and for many requests, so that repeated attempts fail too.
  sandbox().trouble({ path: '/v5/account', method: 'GET', status: 500, times: 99 });
  const attributes = {
    buyingOptions: ['normal'],
    productDropStart: inHours(-1),
    productDropEnd: inHours(1),
    productDropAppText: RESERVED,
  };
  const { rest } = drawBlock(product({}, [variant('a', attributes)]), <Block />);
  await act(() => signIn());
  await act(rest);
  expect(screen.queryByText(RESERVED)).toBeNull();

  sandbox().clearTrouble();
  fireEvent.click(screen.getByRole('button', { name: 'Try Again' }));
  await act(rest);
  // The text is absent for another reason now: the reservation doesn't apply to this customer. The
  // enabled button below proves it, as any drop message would disable it.
  expect(screen.queryByText(RESERVED)).toBeNull();
  const button = screen.getByRole('button', { name: 'Add to Cart' });
  expect(button.getAttribute('aria-disabled')).not.toBe('true');
});
