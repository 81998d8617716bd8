/*
 * Walks through the sandbox's catalogue and compares what the page says with what the data
 * implies. `truthOf` derives the expected phrase from the raw product, `told` reads the drawn text
 * back into the same vocabulary, and a difference becomes an entry in `faults`. The page is drawn
 * once; after that, each product is put into the store and shown in turn. Both functions must use
 * exactly the same phrases and test the special cases in a matching order.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { expect, test } from 'vitest';
import { useParametricSelector } from '@/core/store/hooks';
import { selectProductDetails } from '@/features/products/details/selectors';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import { ProductModel } from '@/features/products/record/models';
import { getProduct } from '@/features/products/record/operations';
import { setSelectedVariants } from '@/features/products/state/slice';
import { getStores, setSelectedStoreId } from '@/features/stores/operations';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens } from '@/testing/screens';
import { catalogue } from '../../../../sandbox/catalogue/catalogue';
import { productDetails } from '../../../../sandbox/catalogue/details';
import type { Product, Variant } from '../../../../sandbox/catalogue/product';
import { ProductDetailsFulfillmentAndSavedListFullBlock } from './ProductDetailsFulfillmentAndSavedListFullBlock';

const sandbox = testSandbox();
const MY_STORE = '098';

/**
 * Set when `Offer` renders, so the screen must be drawn before the first call.
 */
let show: (id: string) => void;

/**
 * Draws nothing until the id belongs to a loaded product. The `key` remounts the block for each
 * product, so component state such as a quantity doesn't carry over.
 */
function Offer() {
  const [id, setId] = useState('');
  show = setId;
  const product = useParametricSelector(selectProductDetails, id);
  return (
    product && (
      <ProductIdContextProvider id={id} key={id}>
        <ProductDetailsFulfillmentAndSavedListFullBlock
          handleShowBottomSheet={() => {}}
          product={product}
        />
      </ProductIdContextProvider>
    )
  );
}

const dollars = (amount: number) => `$${amount.toFixed(2)}`;

const SHIPPED = 'Shipped to You';
const PICKED_UP = 'Store Pickup';

/** The delivery methods that the page offers, even if a variant isn't available with them. */
const waysOf = ({ traits: { buying, preOrder, attributes } }: Product) => [
  ...(buying === 'instorepickup' ? [] : [SHIPPED]),
  ...(preOrder === undefined && !attributes?.isEvent ? [PICKED_UP] : []),
];

/** What the page should say to a guest about a variant, according to the sandbox's data. */
function truthOf({ traits }: Product, { prices, stock, comingSoon }: Variant, way: string) {
  const { attributes, priceShown, buying, ticketSale = 0, cardHoldersFirst } = traits;
  // Stock over all stores. It decides between out of stock and few left, while pickup looks at one
  // store.
  const total = Object.values(stock).reduce((sum, count) => sum + count, 0);
  if (attributes?.appRestricted) return 'Not in the app';
  if (ticketSale > 0) return 'Later';
  const price = {
    none: prices.sale ? dollars(prices.sale) : 'Free Admission',
    priceInCart: 'See price in cart',
    priceInStore: 'See price in store',
  }[priceShown ?? 'none'];
  // From here on the order decides: a variant without stock is out of stock even if its price is
  // only given in the store.
  if (comingSoon !== undefined) return `${price}, coming soon`;
  if (total === 0) return `${price}, out of stock`;
  if (priceShown === 'priceInStore') return `${price}, ask the store`;
  if (buying === 'instoreonly')
    return `${price}, ${stock[MY_STORE] ? 'on the shelf' : 'not there'}`;
  // Shipping needs no further check, because the total is above 0 here. Example: with 0 at the
  // shopper's store, 5 elsewhere and a price of $20.00, pickup gives "$20.00, few left,
  // unavailable" and shipping gives "$20.00, few left, available", unless card holders go first.
  const isThere = way === SHIPPED || (buying !== 'shiptoonly' && (stock[MY_STORE] ?? 0) > 0);
  const few = total < 12 ? ', few left' : '';
  return `${price}${few}, ${isThere && !cardHoldersFirst ? 'available' : 'unavailable'}`;
}

const PRICE = /Free Admission|See price in (cart|store)|\$\d[\d,]*\.\d\d/;

/** What the page says, in the words of `truthOf`. */
function told() {
  const text = document.body.textContent ?? '';
  const says = (part: string) => text.includes(part);
  if (says('not available for in-app purchase')) return 'Not in the app';
  if (says('will go on sale on')) return 'Later';
  // The page may group thousands but `dollars` doesn't, so "$1,299.00" becomes "$1299.00".
  const price = PRICE.exec(text)?.[0].replace(',', '');
  if (says('Coming Soon')) return `${price}, coming soon`;
  if (says('out of stock')) return `${price}, out of stock`;
  if (says('Contact Your Local Store')) return `${price}, ask the store`;
  if (says('Available In-Store Only')) {
    // `textContent` joins neighbouring texts without a space, so the stock text runs straight into
    // the store's name.
    return `${price}, ${says('Not AvailableRidgeport') ? 'not there' : 'on the shelf'}`;
  }
  const few = says('Only a Few Left') ? ', few left' : '';
  // `getByText` throws if the button is missing, so a page in none of the states above fails the
  // test at once.
  const button = screen.getByText('Add to Cart').closest('[role=button]');
  const isOff = button?.getAttribute('aria-disabled') === 'true';
  return `${price}${few}, ${isOff ? 'unavailable' : 'available'}`;
}

test('shows the price, stock and button state of the chosen variant for all products', async () => {
  const { store } = testApp();
  await store.dispatch(getStores());
  store.dispatch(setSelectedStoreId(MY_STORE));
  drawScreens(store, { Product: Offer });
  const { products } = catalogue(sandbox().world);
  // Gift cards have no fixed price.
  const withPrices = products.filter(({ traits }) => !traits.attributes?.isGiftCard);
  // Differences are collected instead of asserted one by one, so a single run lists them all.
  const faults: string[] = [];
  const seen = new Set<string>();

  for (const product of withPrices) {
    const { id, title, variants } = product;
    const record = ProductModel(productDetails(product, products, sandbox().world.now()));
    // The record is stored before the id is set, so `Offer` finds the product when it renders.
    act(() => {
      store.dispatch(getProduct.fulfilled(record, '', { payload: { id } }, {}));
      show(id);
    });
    const choose = (values: Record<string, string>) => {
      // Values that are already chosen aren't dispatched again.
      const chosen = store.getState().products.selectedVariants[id] ?? {};
      for (const [groupId, value] of Object.entries(values)) {
        const valueId = `${groupId}${value}`;
        if (chosen[groupId] === valueId) continue;
        store.dispatch(setSelectedVariants({ groupId, id: valueId }, id));
      }
    };
    const ways = waysOf(product);
    // Prices are replaced by "$", so variants that differ only in price share a situation:
    // "$12.50, available" becomes "$, available". `seen` spans all products.
    const situationOf = (one: Variant) =>
      ways.map((way) => truthOf(product, one, way).replace(PRICE, '$')).join();
    for (const variant of variants) {
      // To save time, only test the last variant of each product, and variants in a new situation.
      const situation = situationOf(variant);
      if (seen.has(situation) && variant !== variants.at(-1)) continue;
      seen.add(situation);
      act(() => choose(variant.values));
      for (const way of ways) {
        // `queryAllByText` returns an empty array when the option isn't drawn; then nothing is
        // clicked and the current method stays.
        const [option] = screen.queryAllByText(way);
        if (option) fireEvent.click(option);
        const truth = truthOf(product, variant, way);
        const said = told();
        if (said !== truth) faults.push(`${title} ${variant.sku}, ${way}: ${said}, not ${truth}`);
      }
    }
  }
  expect(faults).toEqual([]);
}, 180_000);
