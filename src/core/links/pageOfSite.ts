import { PUBLIC_SITE_URL } from '../config/environment';

/**
 * Returns the address of a page on the retailer's site. `path` can come from outside, and can't
 * lead to another host.
 */
export const pageOfSite = (path: string): string => PUBLIC_SITE_URL + path.replace(/^\/+/, '');
