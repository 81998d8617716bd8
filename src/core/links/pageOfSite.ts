import { PUBLIC_SITE_URL } from '../config/environment';

/** A page of the retailer's site. The path comes from outside and never leads to another host. */
export const pageOfSite = (path: string): string => PUBLIC_SITE_URL + path.replace(/^\/+/, '');
