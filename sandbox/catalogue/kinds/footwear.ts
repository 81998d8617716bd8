/*
 * Describes the footwear as data for `makeProduct`. The kinds differ in their span of sizes and in
 * whether they come in two widths, and share one size chart. Colors, sizes and widths multiply, so
 * a small change to a choice can add many variants.
 */
import type { Choice, Kind } from '../kind';

/**
 * `siteMenu` asks for this exact name, and splits the types below it by gender.
 */
const department = 'Footwear';

/**
 * Both ends are included, hence the + 1: `sizes(7, 12)` gives the six strings from 7 to 12. If
 * `from` were greater than `to`, the list would be empty and the product would have no variants.
 */
const sizes = (from: number, to: number): Choice => ({
  id: 'footwearSize',
  values: Array.from({ length: to - from + 1 }, (_, at) => String(from + at)),
});
/**
 * It comes last in `choices`, so it changes fastest: Medium and Wide of one size are neighbors. A
 * running shoe has 4 colors, 6 sizes and 2 widths, which makes 48 variants.
 */
const width: Choice = { id: 'width', values: ['Medium', 'Wide'] };
/**
 * A special product can replace this attribute, because its own attributes are merged in later.
 */
const chart = { attributes: { alternateSizeChart: ['size-chart-footwear'] } };

/**
 * Filter values are dealt by the place of the model too. Among the sneakers, the first three
 * places get Mens, Womens and Unisex, and the fourth gets Mens again.
 */
export const footwear: Kind[] = [
  {
    department,
    type: 'Running Shoes',
    noun: 'Running Shoes',
    shapes: ['runningShoe'],
    prices: [[69, 169]],
    colors: ['Black', 'Ocean', 'Ember', 'Snow'],
    choices: [sizes(7, 12), width],
    about: 'Soft landings, quick steps, and a heel that stays put.',
    features: ['Knit upper', 'Foam with a long memory', 'Reflects car lights'],
    specs: ['Drop: 8 mm', 'Weight: 9 oz'],
    facets: { gender: ['Mens', 'Womens'], runningType: ['Neutral', 'Stability'] },
    traits: chart,
    models: {
      Quillfoot: ['Skim 3', 'Skim Glide', 'Daybreak'],
      Stridemoor: ['Tempo', 'Long Run', 'Tempo GT'],
    },
  },
  {
    department,
    type: 'Trail Shoes',
    noun: 'Trail Shoes',
    shapes: ['trailShoe'],
    prices: [[79, 149]],
    colors: ['Moss', 'Slate', 'Dune'],
    choices: [sizes(7, 11)],
    about: 'Holds on wet rock and forgives the roots.',
    features: ['Lugs for mud', 'Toe cap', 'Gusseted tongue keeps grit out'],
    specs: ['Drop: 6 mm', 'Sole: sticky rubber'],
    facets: { gender: ['Mens', 'Womens'], activity: ['Hiking', 'Trail Running'] },
    traits: chart,
    models: { Tarnfell: ['Scree Runner', 'Rootbound'], Stridemoor: ['Fellside'] },
  },
  {
    department,
    type: 'Hiking Boots',
    noun: 'Hiking Boots',
    shapes: ['boot'],
    prices: [[99, 229]],
    colors: ['Walnut', 'Charcoal', 'Moss'],
    choices: [sizes(7, 12), width],
    about: 'Ready on the first day, better in the tenth year.',
    features: ['Waterproof leather', 'Can be resoled', 'Padded collar'],
    specs: ['Height: 7 in', 'Lining: breathable membrane'],
    facets: { gender: ['Mens', 'Womens'], bootType: ['Waterproof', 'Insulated'] },
    traits: chart,
    models: { Tarnfell: ['Northwall Mid', 'Packhorse'], "O'Dunmore": ['Bogwalker', 'Turfman'] },
  },
  {
    department,
    type: 'Sneakers',
    noun: 'Sneakers',
    shapes: ['sneaker'],
    prices: [[55, 179]],
    colors: ['Snow', 'Crimson', 'Forest', 'Blush'],
    choices: [sizes(6, 12)],
    about: 'The pair that goes with everything, from court to corner shop.',
    features: ['Canvas and suede', 'Gum sole', 'Spare laces in the box'],
    specs: ['Sole: vulcanised rubber'],
    facets: { gender: ['Mens', 'Womens', 'Unisex'], footwearStyle: ['High Top', 'Low Top'] },
    traits: chart,
    models: {
      Quillfoot: ['Court Royal', 'Court Royal Mid', 'Gable'],
      Stridemoor: ['Arcade 84', 'Halfpipe'],
    },
  },
  {
    department,
    type: 'Sandals',
    noun: 'Sandals',
    shapes: ['sandal'],
    prices: [[29, 95]],
    colors: ['Teal', 'Walnut', 'Black'],
    choices: [sizes(6, 11)],
    about: 'From the river to the road without changing shoes.',
    features: ['Quick-dry straps', 'Cork and rubber footbed'],
    specs: ['Straps: recycled polyester'],
    facets: { gender: ['Mens', 'Womens'], sandalType: ['Sport', 'Casual'] },
    traits: chart,
    models: { Drifthollow: ['Ferryman', 'Sandbar'], Quillfoot: ['Veranda'] },
  },
];
