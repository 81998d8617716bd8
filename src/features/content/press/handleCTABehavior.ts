/*
 * Turns a link from the content service into one action. The targets are tried in a fixed order:
 * registry, sneaker calendar, page, category, path on the site, products. The first that fits wins
 * and the others are ignored, so changing the order changes where links with several fields lead.
 */
import { EnvironmentConfig } from '@/core/config/environment';
import { openLink } from '@/core/links/LinkOpener';
import { AccountStackScreens, BottomTabs, RegistryStackScreens } from '@/core/routes';
import type { AppDispatch } from '@/core/store/state';
import type { AttributeValueModel } from '@/features/search/query/attributes';
import { fetchAndNavigateToProduct } from '@/features/search/state/fetchAndNavigateToProduct';
import type { useUpdateProductSearch } from '@/features/search/state/useUpdateProductSearch';
import { type ExploreNavigation, openCampaign, SNEAKER_RELEASE_CALENDAR } from './openCampaign';

/** Where a button or menu entry of the content service leads. */
export interface ContentLink {
  pageID?: string | null;
  category?: string | null;
  onSale?: boolean | null;
  urlSlug?: string | null;
  /** One id, or several separated by "|". */
  productID?: string | null;
  /**
   * Wins over `productID` unless it is empty.
   */
  productIDs?: string[] | null;
  attributes?: AttributeValueModel[] | null;
}

type Search = ReturnType<typeof useUpdateProductSearch>['searchFromAlgoliaRefinements'];

/**
 * The word may stand anywhere in the slug, and a link without a slug gives false.
 */
export const leadsToRegistry = ({ urlSlug }: ContentLink): boolean =>
  urlSlug?.includes('registry') ?? false;

/**
 * The slug needs both words, in any order. Otherwise the title decides, which must match in full
 * apart from upper and lower case.
 */
export const leadsToSneakerCalendar = ({ urlSlug }: ContentLink, title = ''): boolean =>
  (urlSlug?.includes('sneaker') && urlSlug.includes('calendar')) ||
  title.toLowerCase() === 'sneaker release calendar';

/**
 * Trims the slashes where the two parts meet, so 'journal' and '/journal' give the same address.
 */
const pageOfSite = (slug: string) =>
  `${EnvironmentConfig.QUORVEL_SITE_URL.replace(/\/$/, '')}/${slug.replace(/^\/+/, '')}`;

/**
 * Empty pieces are dropped: '1||2' gives two ids, and '' gives none.
 */
const productIdsOf = ({ productIDs, productID }: ContentLink): string[] =>
  productIDs?.length ? productIDs : (productID ?? '').split('|').filter(Boolean);

/** Follows a content link. `navFrom` tells a product page where it leads back to. */
export function handleCTABehavior(
  dispatch: AppDispatch,
  navigateLock: () => boolean,
  navigation: ExploreNavigation,
  search: Search,
  title: string,
  link: ContentLink,
  navFrom: string,
): void {
  const { category, pageID, urlSlug } = link;
  const attributes = link.attributes ?? [];
  const onSale = link.onSale ?? false;

  if (leadsToRegistry(link)) {
    // The lock is asked here because `openRegistry` doesn't ask it. `openCampaign` receives the
    // lock and asks it itself, so asking before that call too would use it twice.
    if (navigateLock()) openRegistry(navigation);
  } else if (leadsToSneakerCalendar(link, title)) {
    openCampaign(dispatch, navigateLock, navigation, SNEAKER_RELEASE_CALENDAR);
  } else if (pageID) {
    openCampaign(dispatch, navigateLock, navigation, { campaignId: pageID });
  } else if (category) {
    search(attributes, category, onSale, title);
  } else if (urlSlug) {
    openLink(pageOfSite(urlSlug));
  } else {
    const ids = productIdsOf(link);
    // Undefined when there are no ids, and then the link does nothing.
    const [query] = ids;
    if (ids.length > 1) {
      // Several products become one search attribute, so ['1', '2'] is sent as '1|2' across all
      // categories.
      const these = { attributeName: 'objectID', attributeValue: ids.join('|') };
      search([...attributes, these], 'all', onSale, title);
    } else if (query) {
      dispatch(fetchAndNavigateToProduct({ query, navigation, navFrom }));
    }
  }
}

/**
 * `initial: false` keeps the first screen of the account stack beneath the registry, so going back
 * leads there. `pop` returns to a screen that is already in the stack instead of adding another.
 */
const openRegistry = (navigation: ExploreNavigation) =>
  navigation.navigate(BottomTabs.ACCOUNT, {
    screen: AccountStackScreens.REGISTRY_STACK,
    initial: false,
    pop: true,
    params: { screen: RegistryStackScreens.REGISTRY_LANDING, pop: true },
  });
