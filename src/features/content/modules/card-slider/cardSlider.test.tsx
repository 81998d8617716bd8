/*
 * Renders a slider with one product card against a sandbox, and checks which products and which
 * heading a shopper sees. Each test passes its own card settings, customer data and viewed
 * products to one helper, then reads the result from the labels of the buttons. Together they
 * cover pinned products and the limit, the arrows, the choice between personal and general
 * content, and recently viewed products.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { updateRecentlyViewedProducts } from '@/features/products/recent/operations';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { catalogue } from '../../../../../sandbox/catalogue/catalogue';
import { CardSlider } from './CardSlider';
import { CardSliderModel } from './model';

const sandbox = testSandbox();

/**
 * Functions, so that the ids are looked up in the sandbox when a test asks for them and not while
 * the module loads.
 */
const tent = () => catalogue(sandbox().world).named('Tarnfell Ridgeline Tent').id;
const kayak = () => catalogue(sandbox().world).named('Drifthollow Heron 10 Kayak').id;

/** Renders a slider with a single card of products. */
const show = (items: object, customer: object = {}, viewed: string[] = []) =>
  drawFor(
    customer,
    <CardSlider
      module={CardSliderModel({
        _meta: { deliveryId: 'cards' },
        cards: [
          {
            type: 'productBlock',
            items: { recommenderType: 'search', filterString: 'shop:Cycling', ...items },
          },
        ],
      })}
    />,
    async ({ dispatch }) => {
      // One after the other, because the order matters: the last id viewed is expected first on
      // the card.
      for (const id of viewed) await dispatch(updateRecentlyViewedProducts(id));
    },
  );

/**
 * The labels of all buttons in page order, which includes the arrows when there are more than
 * three products in the strip.
 */
const pictures = () => screen.queryAllByRole('button').map((one) => one.getAttribute('aria-label'));

test('shows pinned products first and without duplicates, and counts them towards the limit', async () => {
  // The id "gone" stands for a pinned product that cannot be found. It leaves no hole: the kayak
  // and the tent still come first, and suggestions fill the card up to four.
  const { store } = await show({ limit: 4, pinnedProducts: [kayak(), 'gone', tent()] });
  await screen.findByLabelText('Drifthollow Heron 10 Kayak');
  expect(pictures().slice(0, 2)).toEqual(['Drifthollow Heron 10 Kayak', 'Tarnfell Ridgeline Tent']);
  expect(new Set(pictures()).size).toBe(4);
  const { searchEntities } = store.getState().algoliaRecommenderProducts;
  // The limit of 4 plus the 3 pinned ids. The surplus makes up for suggestions that are dropped
  // because they are pinned already.
  expect(searchEntities['cards-0']).toHaveLength(7);
});

test('shows three products at a time, and the others with the arrow buttons', async () => {
  await show({ limit: 6 });
  // Leaves out the arrows, whose labels end with "product", and then the large first product.
  const strip = () =>
    pictures()
      .filter((label) => !label?.endsWith('product'))
      .slice(1);
  const [first, second, third] = strip();
  const next = screen.getByRole('button', { name: 'Next product' });
  fireEvent.click(next);
  expect(strip().slice(0, 2)).toEqual([second, third]);
  fireEvent.click(next);
  // Six products leave five for the strip, so it can start at 0, 1 or 2. This third press finds
  // the arrow disabled and the strip stays at 2, from where two steps back reach the start.
  fireEvent.click(next);
  expect(strip()).toHaveLength(3);
  fireEvent.click(screen.getByRole('button', { name: 'Previous product' }));
  fireEvent.click(screen.getByRole('button', { name: 'Previous product' }));
  expect(strip()).toEqual([first, second, third]);
});

/**
 * The two titles differ, so the heading reveals whether the personal or the general texts were
 * used.
 */
const own = (recommenderType: string, noFallback = false) => ({
  title: 'For everybody',
  account: { useAccount: true, recommenderType, noFallback, title: 'For you' },
});
const fan = { brandAffinity: ['Tarnfell'] };

// An undefined heading means that the whole card is hidden. A fan of a brand has no favorite team,
// so the team card without a fallback is hidden for that customer too.
test.each<[string, object, object, heading: string | undefined]>([
  ['favorite brands', own('brand affinity', true), fan, 'For you'],
  ['favorite brands, for a customer without any', own('brand affinity'), {}, 'For everybody'],
  [
    'favorite brands without a fallback, for a customer without any',
    own('brand affinity', true),
    {},
    undefined,
  ],
  [
    'favorite teams without a fallback, for a customer without any',
    own('team affinity', true),
    fan,
    undefined,
  ],
  [
    'a customer whose account it ignores',
    { ...own('brand affinity'), account: {} },
    fan,
    'For everybody',
  ],
  ['recently viewed products, if there are none', own('recently viewed'), fan, undefined],
])('shows the right heading on a card for %s', async (_, items, customer, heading) => {
  await show(items, customer);
  expect(screen.queryByText(/^For/)?.textContent).toBe(heading);
  expect(pictures().length > 0).toBe(heading !== undefined);
});

test('shows recently viewed products without a request, and opens them', async () => {
  const { asked, rest } = await show(own('recently viewed'), {}, [tent(), kayak()]);
  expect(pictures()).toEqual(['Drifthollow Heron 10 Kayak', 'Tarnfell Ridgeline Tent']);
  // Viewed products are already in the store, so the card asks for no recommendations.
  expect(asked()).toEqual([]);
  fireEvent.click(screen.getByRole('button', { name: /^Tarnfell Ridgeline Tent/ }));
  expect(screen.getByText(`Page of {"id":"${tent()}"}`)).toBeTruthy();
  await act(rest);
});
