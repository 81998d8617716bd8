import { selectReadStatus } from '@/core/store/reads';
import { dispatch, getState } from '@/core/store/store';
import { getContentPage } from '@/features/content/documents/operations';
import { openCampaignModuleEvent } from '@/features/content/links/events';
import { getOrder } from '@/features/orders/operations';
import { getProduct } from '@/features/products/record/operations';
import { getAttributeKey, SORT_RULE_ATTRIBUTE } from '@/features/search/query/attributes';
import { getIndexForSortRule } from '@/features/search/query/sorting';
import { getAlgoliaProducts } from '@/features/search/state/operations';

// A link starts these requests while the navigator converts it to a route. Each function gets the
// text from the link and returns the parameter for the screen.

/** In milliseconds. Delays a request until the screen has opened. */
const OPENING_TIME = 500;

export function openCampaign(screenId: string): string {
  openCampaignModuleEvent(screenId);
  setTimeout(() => dispatch(getContentPage({ payload: screenId })), OPENING_TIME);
  return screenId;
}

const productId = (text: string) => text.split('.html', 1)[0] ?? '';

export function openProduct(text: string): string {
  const id = productId(text);
  setTimeout(() => dispatch(getProduct({ payload: { id } })), OPENING_TIME);
  return id;
}

export function openProductAtOnce(text: string): string {
  const id = productId(text);
  dispatch(getProduct({ payload: { id } }));
  return id;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * Reloads an order that was loaded before, or that failed to load. Any other order is loaded by its
 * page, once the list of orders is there.
 */
export function openOrder(orderNumber: string): string {
  const order = { payload: orderNumber, inBackground: true };
  const { isKnown, hasFailed } = selectReadStatus(getState(), getOrder, order);
  if (isKnown || hasFailed) dispatch(getOrder(order));
  return orderNumber;
}

/** Converts text such as "category=boots&brand=A|B&onSale=true" to a search. */
export function searchOfRefinements(refinements: string) {
  const search: { category?: string; query?: string; onSale?: boolean; sortBy?: string } = {};
  const values = new Map<string, string[]>();
  for (const part of refinements.split('&')) {
    const [key = '', value = ''] = part.split('=').map(decode);
    if (!value) continue;
    if (key === 'category' || key === 'query') search[key] = value;
    else if (key === 'onSale') search.onSale = value === 'true';
    else if (key === SORT_RULE_ATTRIBUTE) search.sortBy = getIndexForSortRule(value);
    else {
      const attribute = getAttributeKey(key);
      values.set(attribute, [...(values.get(attribute) ?? []), ...value.split('|')]);
    }
  }
  const facetFilters = [...values]
    .map(([attribute, alternatives]) =>
      alternatives.filter(Boolean).map((value) => `${attribute}:${value}`),
    )
    .filter((group) => group.length > 0);
  return { ...search, ...(facetFilters.length > 0 && { facetFilters }) };
}

export function openProductList(refinements: string): string {
  dispatch(getAlgoliaProducts(searchOfRefinements(refinements)));
  return refinements;
}
