/*
 * Describes weights, equipment, snacks and bags as data for `makeProduct`. Several kinds mix
 * different things, so their models, shapes and price ranges are listed in the same rotation.
 */
import type { Kind } from '../kind';

const department = 'Fitness';

/**
 * The range in `prices` limits the base price, before `step` is added. A 50 lb weight is three
 * steps up, so a base of 20 dollars becomes 20 + 3 × 22 = 86, listed at 86.99. The energy bars
 * have no `colors`, so they get no color choice, and their pictures take a color from the position
 * of the flavor instead. In Fitness Equipment, the fourth model starts the rotation again and is a
 * treadmill, like the first.
 */
export const fitness: Kind[] = [
  {
    department,
    type: 'Weights',
    noun: '',
    shapes: ['dumbbell', 'kettlebell'],
    prices: [
      [15, 29],
      [25, 45],
    ],
    colors: ['Charcoal', 'Teal'],
    choices: [{ id: 'weight', values: ['10 lb', '20 lb', '35 lb', '50 lb'], step: 22 }],
    about: 'Honest iron, dressed so that it spares the floor.',
    features: ['Rubber coat', 'Knurled handle'],
    specs: ['Sold singly'],
    models: {
      Gritwell: ['Hex Dumbbell', 'Bell Jar Kettlebell', 'Studio Dumbbell', 'Cast Kettlebell'],
    },
  },
  {
    department,
    type: 'Fitness Equipment',
    noun: '',
    shapes: ['treadmill', 'yogaMat', 'trampoline'],
    prices: [
      [599, 1299],
      [19, 79],
      [249, 499],
    ],
    colors: ['Charcoal', 'Plum'],
    about: 'Gets used, because it does not get in the way.',
    features: ['Quiet', 'Folds or rolls away'],
    specs: ['Warranty: 2 years'],
    traits: { services: true },
    models: {
      Gritwell: [
        'Hallway Treadmill',
        'Studio Mat',
        'Backyard Trampoline',
        'Hill Treadmill',
        'Travel Mat',
      ],
    },
  },
  {
    department,
    type: 'Nutrition',
    noun: 'Energy Bars',
    shapes: ['energyBar'],
    prices: [[15, 26]],
    choices: [{ id: 'flavor', values: ['Peanut', 'Cherry', 'Sea Salt'] }],
    about: 'Tastes like a snack, lasts like a lunch.',
    features: ['Oats first', 'Nothing you cannot pronounce'],
    specs: ['12 bars of 2 oz'],
    traits: { attributes: { freeShipping: [true] } },
    models: { Gritwell: ['Second Wind', 'Last Mile'] },
  },
  {
    department,
    type: 'Watches & Bags',
    noun: '',
    shapes: ['watch', 'duffel'],
    prices: [
      [149, 349],
      [45, 95],
    ],
    colors: ['Black', 'Ocean', 'Blush'],
    about: 'Counts the miles, carries the rest.',
    features: ['Made for daily use'],
    specs: ['Water resistant'],
    models: {
      Stridemoor: ['Lap GPS Watch', 'Locker Duffel', 'Lap Mini Watch', 'Weekender Duffel'],
    },
  },
];
