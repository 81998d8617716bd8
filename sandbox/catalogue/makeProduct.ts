/*
 * Turns a kind and a model name into a complete product. The title is the seed for id, price,
 * rating and other details, with a different suffix for each draw, so renaming a model changes
 * them together. `makeProduct` first settles the traits, then `makeVariants` multiplies the
 * choices out and works out price, pictures and stock for each combination, using those traits.
 */
import type { Color } from '../pictures/paint';
import { pictureName, VIEWS } from '../pictures/productPicture';
import { between, chance, deal } from './chance';
import type { Choice, Kind, Traits } from './kind';
import type { Prices, Product, Variant } from './product';
import { SPECIALS } from './specials';
import { STORE_IDS } from './stores';

/** Makes a product of a kind. Details that the kind doesn't set are derived from the title. */
export function makeProduct(kind: Kind, brand: string, model: string, place: number): Product {
  const title = [brand, model, kind.noun].filter(Boolean).join(' ');
  // It has to have seven digits: the barcode adds an 8 in front and three digits behind to reach
  // eleven.
  const id = String(between(title, 1_000_000, 9_999_999));
  const special = SPECIALS[title];
  // Later spreads win, so a special trait beats the kind's, which beats the drawn ones. Attributes
  // are merged by hand, or a special's attributes would replace the kind's entirely.
  const traits = {
    ...usualTraits(title),
    ...kind.traits,
    ...special,
    attributes: { ...kind.traits?.attributes, ...special?.attributes },
  };
  const colors = kind.colors ?? [];
  // Color comes first and so changes slowest among the variants. An empty color choice has to be
  // left out, since it would leave no combinations.
  const colorChoice = colors.length ? [{ id: 'color', values: colors }] : [];
  const product = {
    id,
    title,
    brand,
    department: kind.department,
    type: kind.type,
    shape: deal(kind.shapes, place),
    colors,
    choices: [...colorChoice, ...(kind.choices ?? [])],
    traits,
    about: kind.about,
    features: kind.features,
    specs: kind.specs,
    facets: Object.fromEntries(
      Object.entries(kind.facets ?? {}).map(([name, values]) => [name, deal(values, place)]),
    ),
    rating: between(`${title} stars`, 34, 49) / 10,
    reviewCount: traits.comingSoon ? 0 : countReviews(title, traits),
    age: between(`${title} age`, 1, 900),
    popularity: chance(`${title} sales`),
  };
  return { ...product, variants: makeVariants(product, deal(kind.prices, place), kind.isMade) };
}

const DAYS_TO_NEW_COLORS = 14;

/**
 * The cube makes high counts rare: a draw of 0.5 gives 0.125 × 420, rounded down to 52, or 92 for
 * a best seller.
 */
const countReviews = (title: string, { badge }: Traits) =>
  Math.floor(chance(`${title} reviews`) ** 3 * 420) + (badge === 'best-seller' ? 40 : 0);

/**
 * One draw lands in one band, so these traits exclude each other: 0.45 makes a best seller, and
 * 0.6 or more gives nothing.
 */
function usualTraits(title: string): Traits {
  const luck = chance(`${title} traits`);
  if (luck < 0.3) return { sale: deal([0.1, 0.2, 0.25, 0.4], Math.floor(luck * 1000)) };
  if (luck < 0.4) return { isNew: true, badge: 'new-arrival' };
  if (luck < 0.5) return { badge: 'best-seller' };
  if (luck < 0.6) return { scarce: true };
  return {};
}

function makeVariants(
  product: Omit<Product, 'variants'>,
  [least, most]: [number, number],
  isMade: Kind['isMade'] = () => true,
): Variant[] {
  const { id, title, choices, traits } = product;
  const base = least + chance(`${title} price`) * (most - least);
  return combinations(choices)
    .filter(isMade)
    .map((values, at) => {
      // The first variant shares the product's id. Numbers are given after `isMade` has filtered,
      // so a change to that rule renumbers later variants.
      const sku = at ? `${id}${String(at).padStart(3, '0')}` : id;
      const steps = choices.map(
        ({ id, values: all, step = 0 }) => step * all.indexOf(values[id] ?? ''),
      );
      const color = values.color as Color;
      // A new color waits 14 days, even if the product has its own release day.
      const comingSoon = traits.newColors?.includes(color) ? DAYS_TO_NEW_COLORS : traits.comingSoon;
      return {
        sku,
        upc: barcode(`8${id}${String(at).padStart(3, '0')}`),
        values,
        comingSoon,
        prices: prices(
          steps.reduce((sum, step) => sum + step, base + (traits.dearColors?.[color] ?? 0)),
          traits.sale,
        ),
        pictures: (traits.views ?? VIEWS).map((view) =>
          pictureName({ ...look(product, values), view }),
        ),
        stock: stockOf(sku, { ...traits, comingSoon }),
      };
    });
}

/**
 * Starting from one empty record gives a product without choices a single variant. Two colors and
 * four weights give eight.
 */
const combinations = (choices: Choice[]): Record<string, string>[] =>
  choices.reduce<Record<string, string>[]>(
    (found, { id, values }) =>
      found.flatMap((one) => values.map((value) => ({ ...one, [id]: value }))),
    [{}],
  );

/**
 * An amount of 0 stays free. Otherwise 189.40 is listed at 189.99; with 25% off, 142.49 becomes
 * 142.97, and employees pay 80% of that, 114.38.
 */
function prices(amount: number, off = 0): Prices {
  const list = amount ? Math.floor(amount) + 0.99 : 0;
  const cents = (value: number) => Math.round(value * 100) / 100;
  const sale = off && list ? Math.floor(list * (1 - off)) + 0.97 : list;
  return { list, sale, employee: cents(sale * 0.8) };
}

/** Adds the check digit to the first eleven digits of a barcode. */
function barcode(digits: string): string {
  // Digits at even indexes count three times. For 81234567000 that is 60 + 16 = 76, so the check
  // digit is 4. The last `% 10` turns a 10 into 0.
  const sum = [...digits].reduce((sum, digit, at) => sum + Number(digit) * (at % 2 ? 1 : 3), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

const ACCENTS: Color[] = [
  'Sunflower',
  'Snow',
  'Ember',
  'Sky',
  'Crimson',
  'Forest',
  'Dune',
  'Charcoal',
];

/** How to draw a variant: in its own color, with an accent that differs between models. */
function look(
  { title, shape, colors, choices }: Omit<Product, 'variants'>,
  values: Record<string, string>,
) {
  const first = choices[0];
  const flavors: Color[] = ['Ocean', 'Crimson', 'Dune'];
  // Products without colors are drawn by the position of their first choice, such as a flavor.
  const color =
    colors.find((one) => one === values.color) ??
    deal(flavors, first ? first.values.indexOf(values[first.id] ?? '') : 0);
  const others = ACCENTS.filter((accent) => accent !== color);
  return { shape, color, accent: deal(others, between(`${title} accent`, 0, 20)) };
}

function stockOf(sku: string, { soldOut, comingSoon, scarce, buying }: Traits): Variant['stock'] {
  const luck = chance(sku);
  // With 1, no share is high enough, so the stock is 0. A `comingSoon` of 0 counts as unreleased
  // too.
  const gone = soldOut || comingSoon !== undefined ? 1 : scarce ? 0.6 : 0.15;
  const count = (place: number) => {
    // The place varies one draw between stores: 0.5 at place 0 gives 45.5, so a share of 0.5 and a
    // stock of 12.
    const share = (luck * (place + 7) * 13) % 1;
    return share < gone ? 0 : Math.ceil(share * (scarce ? 4 : 24));
  };
  const stock: Variant['stock'] = {
    online: buying?.startsWith('instore') ? 0 : count(STORE_IDS.length),
  };
  for (const [at, id] of STORE_IDS.entries()) stock[id] = buying === 'shiptoonly' ? 0 : count(at);
  return stock;
}
