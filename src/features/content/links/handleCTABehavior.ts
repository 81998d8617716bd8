import { openLink } from '@/core/links/LinkOpener';
import { pageOfSite } from '@/core/links/pageOfSite';
import type { ContentDestinations, ProductLink } from './useContentDestinations';

/** A link in the menu or in an offer. */
export interface ContentLink extends ProductLink {
  pageID?: string | null;
  urlSlug?: string | null;
  /** One product id, or several separated by "|". */
  productID?: string | null;
  productIDs?: string[] | null;
}

export const leadsToRegistry = ({ urlSlug }: ContentLink): boolean =>
  urlSlug?.includes('registry') ?? false;

export const leadsToSneakerCalendar = ({ urlSlug }: ContentLink, title = ''): boolean =>
  (urlSlug?.includes('sneaker') && urlSlug.includes('calendar')) ||
  title.toLowerCase() === 'sneaker release calendar';

const productIdsOf = ({ productIDs, productID }: ContentLink): string[] =>
  productIDs?.length ? productIDs : (productID ?? '').split('|').filter(Boolean);

/**
 * Opens the target of a link in the menu or in an offer. `navFrom` tells a product page where its
 * back button leads. `listTitle` is the title of a product list.
 */
export function handleCTABehavior(
  to: ContentDestinations,
  label: string,
  link: ContentLink,
  navFrom: string,
  listTitle = label,
): void {
  const ids = productIdsOf(link);
  if (leadsToRegistry(link)) to.navigateToRegistry();
  else if (leadsToSneakerCalendar(link, label)) to.navigateToSneakerRelease();
  else if (link.pageID) to.openCampaign({ campaignId: link.pageID });
  else if (link.category) to.openProductList(link, listTitle);
  else if (link.urlSlug) openLink(pageOfSite(link.urlSlug));
  else if (ids.length > 0) to.openProducts(ids, link, listTitle, navFrom);
}
