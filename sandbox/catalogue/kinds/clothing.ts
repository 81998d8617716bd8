/*
 * Describes the clothing as data, from which `makeProduct` derives the single products. Within a
 * kind, the place of a model picks its shape, price range and filter values, so the order of
 * models and the order of those lists depend on each other. Sizes, chart and genders are shared
 * constants, and a change to one reaches the kinds that use it.
 */
import type { Choice, Kind } from '../kind';

/**
 * The menu looks for kinds under exactly this name. With another spelling, its Clothing entry
 * would have no types below it.
 */
const department = 'Clothing';

/**
 * The order decides the numbering of variants. A jacket in Ocean and S is number 5, after five
 * sizes in Forest; with one more size it would be number 6, and get another SKU and other stock.
 */
const sizes: Choice = { id: 'apparelSize', values: ['S', 'M', 'L', 'XL', '2XL'] };
/**
 * This is a complete `traits` value. `makeProduct` copies its attributes into a new object, so
 * sharing it between kinds does no harm.
 */
const chart = { attributes: { alternateSizeChart: ['size-chart-apparel'] } };
/**
 * The spelling matches the genders that the menu puts in its links as refinements.
 */
const gender = ['Mens', 'Womens'];

/**
 * Where `noun` is empty, the models carry the full name, and their order has to fit `shapes` and
 * `prices`. In Pants, the second model is Flow Leggings, which gets the second shape, leggings,
 * and the second range, 45 to 85 dollars.
 */
export const clothing: Kind[] = [
  {
    department,
    type: 'Jackets',
    noun: 'Jacket',
    shapes: ['jacket', 'puffer'],
    prices: [[79, 299]],
    colors: ['Forest', 'Ocean', 'Black', 'Sunflower'],
    choices: [sizes],
    about: 'Keeps the weather on the outside.',
    features: ['Hood packs into the collar', 'Zippers under the arms', 'Pocket for a map'],
    specs: ['Shell: 3 layers', 'Seams: taped'],
    facets: { gender, jacketType: ['Rain', 'Insulated', 'Fleece'] },
    traits: chart,
    models: {
      Wendmark: ['Squall', 'Squall Lite', 'Harbor'],
      Frostmere: ['Drift Down', 'Cornice'],
      "O'Dunmore": ['Peat Road'],
    },
  },
  {
    department,
    type: 'Hoodies & Sweatshirts',
    noun: 'Hoodie',
    shapes: ['hoodie'],
    prices: [[39, 89]],
    colors: ['Charcoal', 'Plum', 'Dune', 'Crimson'],
    choices: [sizes],
    about: 'Brushed inside, so it is soft before the first wash.',
    features: ['Kangaroo pocket', 'Ribbed cuffs'],
    specs: ['Fabric: 80% cotton, 20% polyester'],
    facets: { gender, technology: ['100% Cotton', '80% Cotton'] },
    traits: chart,
    models: { Wendmark: ['Lowtide', 'Everyday'], Gritwell: ['Warm-Up'] },
  },
  {
    department,
    type: 'T-Shirts',
    noun: 'Tee',
    shapes: ['tee'],
    prices: [[16, 45]],
    colors: ['Snow', 'Sky', 'Moss', 'Ember', 'Black'],
    choices: [sizes],
    about: 'A good shirt, cut to move.',
    features: ['No label at the neck', 'Pre-shrunk'],
    specs: ['Weight: 6 oz cotton'],
    facets: { gender, technology: ['100% Cotton', 'Moisture Wicking'] },
    traits: chart,
    models: {
      Wendmark: ['Trail Badge', 'Pocket'],
      Stridemoor: ['Mile'],
      Gritwell: ['Reps'],
      'Pebble & Pine': ['Explorer Kids'],
    },
  },
  {
    department,
    type: 'Pants',
    noun: '',
    shapes: ['pants', 'leggings', 'shorts'],
    prices: [
      [59, 110],
      [45, 85],
      [29, 55],
    ],
    colors: ['Dune', 'Charcoal', 'Moss'],
    choices: [
      { id: 'apparelSize', values: ['S', 'M', 'L', 'XL'] },
      { id: 'pantLength', values: ['30', '32', '34'] },
    ],
    about: 'Bends at the knee, not at the will.',
    features: ['Six pockets, two with zippers', 'Dries in an hour'],
    specs: ['Fabric: nylon with stretch'],
    facets: { gender, pantType: ['Hiking', 'Training'] },
    traits: chart,
    models: {
      Wendmark: ['Ford Hiking Pants', 'Flow Leggings', 'Creek Shorts'],
      Gritwell: ['Rope Training Pants', 'Hold Leggings', 'Sprint Shorts'],
    },
  },
  {
    department,
    type: 'Accessories',
    noun: '',
    shapes: ['beanie', 'cap', 'gloves', 'socks', 'sunglasses'],
    prices: [
      [18, 35],
      [22, 39],
      [29, 69],
      [14, 24],
      [49, 129],
    ],
    colors: ['Teal', 'Crimson', 'Charcoal', 'Sunflower'],
    about: 'The small things that save a day outside.',
    features: ['Fits most heads, hands and feet'],
    specs: ['Care: wash cold'],
    facets: { gender: ['Unisex'], hatType: ['Beanie', 'Cap'] },
    models: {
      Frostmere: [
        'Bobble Beanie',
        'Lodge Cap',
        'Rope Tow Gloves',
        'Merino Socks',
        'Glare Sunglasses',
      ],
      Wendmark: ['Dockside Beanie', 'Ferry Cap', 'Liner Gloves', 'Hike Socks', 'Pier Sunglasses'],
    },
  },
];
