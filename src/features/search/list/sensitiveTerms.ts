import Fuse from 'fuse.js';

const TERMS = [
  'gun',
  'firearm',
  'pistol',
  'rifle',
  'shotgun',
  'shooting',
  'scope',
  'hunting',
  'gun safe',
  'livescope',
  'gun case',
  'thermal scope',
  'muzzleloader',
  'glock',
  'ammo',
  'ammunition',
  'air rifle',
  'bullets',
  'pellet gun',
];

const index = new Fuse(TERMS, {
  threshold: 0.3,
  includeScore: true,
  useExtendedSearch: true,
  distance: 10,
  minMatchCharLength: 3,
  location: 0,
});

/** The maximum score of a match. Lower scores are closer matches. */
const CLOSE_MATCH = 0.2;

/** Whether a search is about firearms. Allows for typos. */
export const matchesSensitiveTerms = (query: string): boolean =>
  index.search(query).some(({ score = 1 }) => score < CLOSE_MATCH);
