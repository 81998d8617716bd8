/*
 * Describes bikes, helmets and scooters as data for `makeProduct`, which combines their colors and
 * sizes into variants and picks shapes by the place of the model.
 */
import type { Kind } from '../kind';

/**
 * The menu's list of sports has the same name and finds these kinds by it.
 */
const department = 'Cycling';

/**
 * A kind without `choices` varies by color alone, so a scooter has 3 variants, while a helmet has
 * 4 colors times 3 sizes, which makes 12. Bikes alternate between the two shapes, so inserting a
 * model shifts the shape of those after it.
 */
export const cycling: Kind[] = [
  {
    department,
    type: 'Bikes',
    noun: 'Bike',
    shapes: ['mountainBike', 'bicycle'],
    prices: [[349, 1899]],
    colors: ['Forest', 'Ember', 'Slate'],
    choices: [{ id: 'size', values: ['Small', 'Medium', 'Large'] }],
    about: 'Steers where you look, on gravel, roots and the way to work.',
    features: ['Hydraulic disc brakes', 'Room for wide tyres', 'Tuned before it leaves the store'],
    specs: ['Frame: aluminium', 'Gears: 1 x 11'],
    facets: { bikeType: ['Mountain', 'Road'], tireSize: ['27.5"', '29"', '700c'] },
    traits: { services: true, attributes: { assemblyRequired: [true], shippingLevel: [49] } },
    models: {
      Spokehaven: [
        'Rooster 27.5"',
        'Milkround',
        'Rooster 29"',
        'Bell Lane',
        'Tumbleweed',
        'Postman',
      ],
      'Pebble & Pine': ['First Wheels 20"'],
    },
  },
  {
    department,
    type: 'Helmets',
    noun: 'Helmet',
    shapes: ['cycleHelmet'],
    prices: [[29, 149]],
    colors: ['Snow', 'Black', 'Crimson', 'Sky'],
    choices: [{ id: 'size', values: ['S', 'M', 'L'] }],
    about: 'Light enough to forget, until you need it.',
    features: ['Dial at the back', 'Eighteen vents'],
    specs: ['Certified: CPSC'],
    models: { Spokehaven: ['Halo', 'Halo Pro'], 'Pebble & Pine': ['Acorn Kids'] },
  },
  {
    department,
    type: 'Scooters',
    noun: 'Scooter',
    shapes: ['scooter'],
    prices: [[49, 129]],
    colors: ['Teal', 'Blush', 'Sunflower'],
    about: 'Folds under the arm at the school gate.',
    features: ['Quiet wheels', 'Rear brake'],
    specs: ['For riders of 5 and up'],
    models: { 'Pebble & Pine': ['Zip', 'Zip Glow'] },
  },
];
