/*
 * Describes optics, knives, ammunition and ear muffs as data for `makeProduct`. Some kinds carry
 * limits on their sale, which pass through their traits into the finished product.
 */
import type { Kind } from '../kind';

/**
 * In links this becomes `hunting-shooting`, as the ampersand and its spaces turn into one hyphen.
 */
const department = 'Hunting & Shooting';

/**
 * The limits on age and state are lists like other attributes, even for one value. `maxQuantity`
 * stands outside `attributes`, as a trait with its own field. The models of Optics alternate
 * between binoculars and scopes to keep pace with `shapes` and `prices`: the second one, a scope,
 * costs from 149 to 899 dollars.
 */
export const hunting: Kind[] = [
  {
    department,
    type: 'Optics',
    noun: '',
    shapes: ['binoculars', 'scope'],
    prices: [
      [99, 449],
      [149, 899],
    ],
    colors: ['Moss', 'Black'],
    about: 'Bright at dusk, sharp to the edge.',
    features: ['Fully coated glass', 'Fog-proof'],
    specs: ['Field of view: 340 ft at 1,000 yd'],
    facets: { magnification: ['8x', '10x', '3-9x'], objectiveLens: ['32 mm', '42 mm'] },
    models: {
      Farholm: [
        'Heronwatch 8x42 Binoculars',
        'Ridge 3-9x40 Scope',
        'Wren 8x32 Binoculars',
        'Long Valley Scope',
      ],
    },
  },
  {
    department,
    type: 'Knives & Tools',
    noun: 'Knife',
    shapes: ['knife'],
    prices: [[29, 159]],
    colors: ['Walnut', 'Forest'],
    about: 'One good edge for rope, bread and kindling.',
    features: ['Locks open', 'Sharpens on a river stone'],
    specs: ['Blade: 3 in, steel'],
    traits: { attributes: { ageRestricted: [18], stateRestricted: ['CA', 'NY'] } },
    models: { Tarnfell: ['Billhook'], Farholm: ['Whittler'] },
  },
  {
    department,
    type: 'Ammunition',
    noun: 'Target Loads',
    shapes: ['shellBox'],
    prices: [[12, 39]],
    colors: ['Crimson', 'Forest'],
    about: 'Even patterns for a Saturday at the clay range.',
    features: ['Low recoil'],
    specs: ['25 shells'],
    traits: {
      maxQuantity: 5,
      attributes: {
        appRestricted: [true],
        isAmmo: [true],
        ageRestricted: [21],
        groundShippingRequired: [true],
      },
    },
    models: { Farholm: ['Clay Day 12 Gauge', 'Clay Day 20 Gauge'] },
  },
  {
    department,
    type: 'Hearing Protection',
    noun: 'Ear Muffs',
    shapes: ['earMuffs'],
    prices: [[19, 99]],
    colors: ['Black', 'Moss'],
    about: 'Quiet where it matters, talk where it does not.',
    features: ['Folds flat'],
    specs: ['Noise reduction: 26 dB'],
    models: { Farholm: ['Hush', 'Hush Pro'] },
  },
];
