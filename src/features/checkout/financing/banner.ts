/*
 * Chooses a financing banner for an amount and fills in its placeholders. An amount inside exactly
 * one offer range gets that range's banner; other cases use the no-offers banner or give null. The
 * chosen elements pass through `fill`, which works on their JSON text and takes the installment
 * from `installmentOf`.
 */
import { PromotionType } from './flows';
import { installmentOf } from './formula';

/** An element of a banner, as sent by the financing service. */
export interface BannerElement {
  tag: string;
  props?: { style?: object; src?: string; onPress?: string };
  children?: BannerElement[] | string | null;
}

export interface BannerData {
  finalOffersData?: {
    min: number;
    max: number;
    offers?: {
      checkoutBanner?: BannerElement[];
      checkEligibilityBanner?: BannerElement[];
      formula?: string;
    };
  }[];
  noOffersData?: Record<string, BannerElement[] | undefined>;
  configData?: { lenderIcon?: string };
}

export interface BuiltBanner {
  elements: BannerElement[];
  /** Whether elements with the action "CLICK_ACTION" open the eligibility check. */
  isClickable: boolean;
}

const ICONS = '/application/plugins/sdk/v2';

interface Filling {
  baseUrl: string;
  data: BannerData;
  amount?: number;
  formula?: string;
}

/** Replaces the first occurrence of each placeholder in the banner. */
function fill(banner: BannerElement[], { baseUrl, data, amount, formula }: Filling) {
  // Working on the JSON text reaches placeholders at any depth, in children as well as props. Each
  // value is escaped as a JSON string without its quotes, so a quotation mark in it can't break
  // the later parse. The replacement is a function because `replace` would give `$` sequences in a
  // plain string a special meaning.
  let text = JSON.stringify(banner);
  const put = (place: string, value: () => string) => {
    if (text.includes(place))
      text = text.replace(place, () => JSON.stringify(value()).slice(1, -1));
  };
  // The value is computed only if the placeholder occurs, so a banner without EMI_AMOUNT needs
  // neither formula nor amount.
  put('EMI_AMOUNT', () => {
    if (!formula || amount === undefined) throw new Error('The installment formula is missing');
    return installmentOf(formula, amount);
  });
  put('REG_ICON', () => '®');
  put('INFO_ICON', () => `${baseUrl}${ICONS}/templates/frontend/i-icon.png`);
  put('LENDER_ICON', () => `${baseUrl}${ICONS}/assets/config/${data.configData?.lenderIcon}`);
  const filled: unknown = JSON.parse(text);
  return Array.isArray(filled) ? (filled as BannerElement[]) : [];
}

const NO_OFFERS_AT_CHECKOUT = 'no-offers-checkout';

/** Returns the banner for an amount, or null to hide it. Throws if the data is inconsistent. */
export function buildBanner(
  data: BannerData,
  baseUrl: string,
  type: PromotionType,
  amount?: number,
): BuiltBanner | null {
  const isCheckout = type === PromotionType.CHECKOUT;
  const noOffers =
    data.noOffersData?.[isCheckout ? NO_OFFERS_AT_CHECKOUT : 'no-offers-check-eligibility'];
  if (amount === undefined) {
    if (!noOffers) throw new Error('The banner is missing');
    return { elements: fill(noOffers, { baseUrl, data }), isClickable: true };
  }
  // The lower bound is included and the upper is not: with ranges 0–500 and 500–1000, an amount of
  // 500 fits only the second.
  const fitting =
    data.finalOffersData?.filter(({ min, max }) => min <= amount && amount < max) ?? [];
  const { checkoutBanner, checkEligibilityBanner, formula } = fitting[0]?.offers ?? {};
  // Overlapping ranges count as no offer, and so does an amount of 0. Both banners must be
  // present, even though one is shown.
  if (fitting.length === 1 && amount && checkoutBanner && checkEligibilityBanner && formula) {
    const banner = isCheckout ? checkoutBanner : checkEligibilityBanner;
    return { elements: fill(banner, { baseUrl, data, amount, formula }), isClickable: true };
  }
  return isCheckout && noOffers
    ? { elements: fill(noOffers, { baseUrl, data }), isClickable: false }
    : null;
}
