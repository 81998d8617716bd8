import Fuse from 'fuse.js';
import type { StoreSummary } from '../selectors';

/** Whether a store's name or city matches a search text. An empty text matches all stores. */
export const isFoundBy = (query: string, store: StoreSummary): boolean =>
  !query || new Fuse([store], { keys: ['name', 'city'], threshold: 0.3 }).search(query).length > 0;
