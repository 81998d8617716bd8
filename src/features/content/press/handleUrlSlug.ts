import { RegistryType } from '@/core/constants/enums';
import { openLink } from '@/core/links/LinkOpener';
import { pageOfSite } from '@/core/links/pageOfSite';
import { isWebLink } from '@/core/links/schemes';
import { ContentKeys } from '../documents/contentKeys';
import type { ContentDestinations } from './useContentDestinations';

const CARD_PAGES = ['visacard', 'premiercardholder', 'cardholder'];

/** The kind of registry that a slug wants to create, if it does. */
function newRegistryOf(urlSlug: string): RegistryType | undefined {
  const query = new URLSearchParams(urlSlug.slice(urlSlug.indexOf('?') + 1));
  const eventType = query.get('eventType')?.toLowerCase();
  if (query.get('id') !== 'create' || !eventType) return undefined;
  const types = Object.values(RegistryType);
  return types.find((type) => type.toLowerCase() === eventType) ?? RegistryType.WEDDING;
}

/** Follows the path that a content link gives: to a screen of the app or a page of the web. */
export function handleUrlSlug(urlSlug: string, to: ContentDestinations): void {
  const pageKey = urlSlug.replace(/^\/|\/$/g, '');
  if (urlSlug.includes('hash=offers')) to.navigateToOffers();
  else if (urlSlug.includes('hash=registry')) to.navigateToRegistry(newRegistryOf(urlSlug));
  else if (urlSlug.includes('registry')) to.navigateToRegistry();
  else if (pageKey === ContentKeys.SNEAKER_RELEASE_CALENDAR) to.navigateToSneakerRelease();
  else if (CARD_PAGES.includes(pageKey)) to.navigateToCardLanding(pageKey);
  else openLink(isWebLink(urlSlug) ? urlSlug : pageOfSite(urlSlug));
}
