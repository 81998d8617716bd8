/*
 * Derives the category index and the site menu from the same kinds. The two meet in `slug`: a menu
 * link names a category by the slug of its name, and the index uses that slug as the key to a
 * path. Departments in the menu are looked up by their exact names, so the lists here and the
 * kinds have to agree on spelling.
 */
import type { Kind } from './kind';
import { categoryPath } from './product';

interface Category {
  key: string;
  path: string;
  depth: number;
}

/**
 * A run of other characters becomes one hyphen, and one at either end is cut: "Hoodies &
 * Sweatshirts" gives `hoodies-sweatshirts`.
 */
const slug = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

const SPORTS = ['Team Sports', 'Racket Sports', 'Golf', 'Cycling', 'Winter Sports', 'Fitness'];
const OUTDOORS = ['Camping & Hiking', 'Paddling', 'Fishing', 'Hunting & Shooting'];

export const SPORTS_AND_OUTDOORS = {
  name: 'Sports & Outdoors',
  departments: [...SPORTS, ...OUTDOORS],
};

/**
 * Several kinds share a department, and the set keeps its first occurrence, so the order of the
 * kinds is the order here.
 */
const departments = (kinds: Kind[]) => [...new Set(kinds.map(({ department }) => department))];

/** All categories, each with its key and its path in the search index. */
export const categories = (kinds: Kind[]): Category[] => [
  { key: 'All', path: 'All', depth: 1 },
  { key: 'all', path: 'All', depth: 1 },
  ...departments(kinds).map((name) => ({ key: slug(name), path: `All > ${name}`, depth: 2 })),
  ...kinds.map((kind) => ({ key: slug(kind.type), path: categoryPath(kind), depth: 3 })),
  { key: slug(SPORTS_AND_OUTDOORS.name), path: SPORTS_AND_OUTDOORS.name, depth: 1 },
  { key: 'gift-cards', path: 'All > Gift Cards > Gift Cards', depth: 3 },
  { key: 'winter-prep', path: 'Seasons > Winter Prep', depth: 2 },
];

interface Entry {
  name: string;
  link?: { category: string; refinements?: Record<string, string>; onSale?: boolean };
  categories?: Entry[];
  externalURL?: string;
  hideInApp?: boolean;
  hideOnAndroid?: boolean;
  hideOnApple?: boolean;
  hideSeeAll?: boolean;
}

const GENDERS = { Mens: "Men's", Womens: "Women's" };

/** The menu of categories, which has three levels. Each entry opens a product list. */
export function siteMenu(kinds: Kind[], site: string) {
  const entry = (name: string): Entry => ({ name, link: { category: slug(name) } });
  // A department without kinds still gets its entry, with an empty list below it.
  const department = (name: string): Entry => {
    const types = kinds.filter((kind) => kind.department === name).map(({ type }) => type);
    return { ...entry(name), categories: [...new Set(types)].map(entry) };
  };
  // Puts a level for gender between the department and its types. The types appear under both
  // genders with the same category, so the refinement in the link is what separates them.
  const worn = (name: string): Entry => ({
    ...entry(name),
    categories: Object.entries(GENDERS).map(([gender, label]) => ({
      name: `${label} ${name}`,
      link: { category: slug(name), refinements: { gender } },
      categories: department(name).categories?.map(({ name, link }) => ({
        name,
        link: { category: link?.category ?? '', refinements: { gender } },
      })),
    })),
  });
  const menu: Entry[] = [
    {
      ...entry(SPORTS_AND_OUTDOORS.name),
      categories: [
        { name: 'Shop by Sport', hideSeeAll: true, categories: SPORTS.map(department) },
        ...OUTDOORS.map(department),
      ],
    },
    worn('Footwear'),
    worn('Clothing'),
    department('Events & Lessons'),
    entry('Gift Cards'),
    { name: 'Clearance', link: { category: 'all', onSale: true } },
    { name: 'Quorvel Journal', externalURL: `${site}journal/` },
    { name: 'Store Windows', hideInApp: true },
    { name: 'Apple Gift Cards', hideOnAndroid: true, link: { category: 'gift-cards' } },
  ];
  return menu.map((one) => withIds(one, ''));
}

/**
 * Ids are built from the path, which keeps repeated names apart: Running Shoes for men becomes
 * `footwear-men-s-footwear-running-shoes`. The parent's id has to be ready before its children are
 * visited.
 */
function withIds({ categories = [], ...entry }: Entry, parent: string): object {
  const id = [parent, slug(entry.name)].filter(Boolean).join('-');
  return {
    ...entry,
    id,
    hasSubcategories: categories.length > 0,
    categories: categories.map((one) => withIds(one, id)),
  };
}
