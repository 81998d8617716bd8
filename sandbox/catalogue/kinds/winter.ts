/*
 * Describes skis, snowboards and other snow gear as data for `makeProduct`, with the models in the
 * rotation of their shapes and price ranges.
 */
import type { Kind } from '../kind';

const department = 'Winter Sports';

/**
 * Skis and snowboards have 3 colors and 3 lengths, so 9 variants. The lengths have no `step` and
 * cost the same. Snow Gear has no choices but its colors, which leaves 3 variants for a product.
 */
export const winter: Kind[] = [
  {
    department,
    type: 'Skis & Snowboards',
    noun: '',
    shapes: ['skis', 'snowboard'],
    prices: [
      [399, 699],
      [299, 549],
    ],
    colors: ['Ocean', 'Ember', 'Plum'],
    choices: [{ id: 'size', values: ['150 cm', '158 cm', '166 cm'] }],
    about: 'Turns early, holds late.',
    features: ['Wood core', 'Edges tuned in store'],
    specs: ['Sidecut: 17 m'],
    traits: { services: true },
    models: {
      Frostmere: [
        'Corduroy Skis',
        'Powderhound Snowboard',
        'First Chair Skis',
        'Halfmoon Snowboard',
      ],
    },
  },
  {
    department,
    type: 'Snow Gear',
    noun: '',
    shapes: ['skiGoggles', 'sled', 'iceSkate'],
    prices: [
      [59, 189],
      [29, 79],
      [69, 149],
    ],
    colors: ['Crimson', 'Sky', 'Black'],
    about: 'For the hill behind the house and the one behind the clouds.',
    features: ['Works with gloves on'],
    specs: ['Tested to -20 °F'],
    models: {
      Frostmere: [
        'Whiteout Goggles',
        'Toboggan Sled',
        'Pond Skates',
        'Bluebird Goggles',
        'Saucer Sled',
      ],
    },
  },
];
