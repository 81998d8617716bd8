import { openLink } from '@/core/links/LinkOpener';
import { pageOfSite } from '@/core/links/pageOfSite';
import { isWebLink } from '@/core/links/schemes';
import { RegistryType } from '@/features/registry/types';
import { ContentKeys } from '../documents/contentKeys';
import type { ContentDestinations } from './useContentDestinations';

const CARD_PAGES = ['visacard', 'premiercardholder', 'cardholder'];

/** The type of registry to create, if the link is meant for that. */
function newRegistryOf(urlSlug: string): RegistryType | undefined {
  const query = new URLSearchParams(urlSlug.slice(urlSlug.indexOf('?') + 1));
  const eventType = query.get('eventType')?.toLowerCase();
  if (query.get('id') !== 'create' || !eventType) return undefined;
  const types = Object.values(RegistryType);
  return types.find((type) => type.toLowerCase() === eventType) ?? RegistryType.WEDDING;
}

/** Opens a link's path, either in the app or on the web site. */
export function handleUrlSlug(urlSlug: string, to: ContentDestinations): void {
  const pageKey = urlSlug.replace(/^\/|\/$/g, '');
  if (urlSlug.includes('hash=offers')) to.navigateToOffers();
  else if (urlSlug.includes('hash=registry')) to.navigateToRegistry(newRegistryOf(urlSlug));
  else if (urlSlug.includes('registry')) to.navigateToRegistry();
  else if (pageKey === ContentKeys.SNEAKER_RELEASE_CALENDAR) to.navigateToSneakerRelease();
  else if (CARD_PAGES.includes(pageKey)) to.navigateToCardLanding(pageKey);
  else openLink(isWebLink(urlSlug) ? urlSlug : pageOfSite(urlSlug));
}
