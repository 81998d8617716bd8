/*
 * Draws the notice rows for a product with one variant, taps a row and checks the text of the page
 * that opens. `draw` registers `NoticeScreen` under the notice route, so the whole path from
 * variant attributes to displayed text is run.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ExploreStackScreens } from '@/core/routes';
import { drawBlock } from '@/testing/productPage';
import { product, variant } from '@/testing/products';
import { testSandbox } from '@/testing/sandbox';
import { NoticeRows } from './NoticeRows';
import { NoticeScreen } from './NoticeScreen';

const sandbox = testSandbox();

function draw(attributes: Record<string, unknown>, containsForeverChemicals = false) {
  const record = product({}, [variant('a', attributes, { containsForeverChemicals })]);
  return drawBlock(record, <NoticeRows />, { [ExploreStackScreens.NOTICE]: NoticeScreen });
}
const row = (name: string) => screen.getByRole('button', { name });

test('groups all notices about shipping, starting with forever chemicals', async () => {
  // The content request first fails with status 500, so the page has to offer Try Again, and the
  // document appears after that tap.
  sandbox().trouble({ path: '/amplience/content/key/pdp-pfas-details', status: 500 });
  const grouped = { isAmmo: true, stateRestricted: 'CA', shipLtl: true };
  const { text } = draw({ ...grouped, groundShippingRequired: true, assemblyRequired: true }, true);
  expect(screen.getByText('Assembly Required')).toBeTruthy();
  // A notice without a content page still shows its label, but not as a button.
  expect(screen.queryByRole('button', { name: 'Assembly Required' })).toBeNull();
  fireEvent.click(row('Shipping Information'));
  fireEvent.click(await screen.findByText('Try Again'));
  await screen.findByText('Treated Fabric');
  // The pattern fixes the display order, which differs from the order of the attributes passed in
  // above.
  expect(text()).toMatch(
    /Treated Fabric.*Ground Shipping is Required.*\(LTL\).*State Shipping.*\$9\.99/,
  );
});

// The amount may arrive as a number or as a string.
test.each([
  [12.5, '$12.50'],
  ['2500', '$2,500.00'],
])('shows a surcharge of %j as %s', async (shippingLevel, amount) => {
  const { text } = draw({ shippingLevel });
  fireEvent.click(row('Shipping Surcharge Applies'));
  await screen.findByRole('link', { name: 'shipping policy' });
  expect(text()).toContain(`this item incurs a ${amount} surcharge.`);
});
