import Fuse from 'fuse.js';
import type { StoreSummary } from '../data/selectors';

/** Whether a search text, which may be empty, finds the store by its name or city. */
export const isFoundBy = (query: string, store: StoreSummary): boolean =>
  !query || new Fuse([store], { keys: ['name', 'city'], threshold: 0.3 }).search(query).length > 0;
