import Fuse from 'fuse.js';

/** Returns a function that checks whether a text means one of the targets. Allows for typos. */
function nameSearch(names: string[], targets: string[]) {
  const index = new Fuse(names, { threshold: 0.2 });
  return (text: string): boolean =>
    index.search(text.toLowerCase()).some(({ item }) => targets.includes(item.toLowerCase()));
}

export const productListFuzzySearch = nameSearch(
  ['Sneaker', 'Sneakers', 'Shoe', 'Shoes'],
  ['sneaker', 'shoe'],
);

export const fuzzySneakerReleaseSearch = nameSearch(
  [
    'Release Calendar',
    'Sneaker Release Calendar',
    'Shoe release calendar',
    'Shoe calendar',
    'Sneaker calendar',
  ],
  ['sneaker release calendar', 'shoe calendar', 'sneaker calendar'],
);
