/**
 * Returns the address of a page of the financing service. Throws if `path`, which comes from a
 * response or a parameter, leads to another site.
 */
export function pageOf(baseUrl: string, path: string): string {
  const address = URL.canParse(`${baseUrl}${path}`) ? new URL(`${baseUrl}${path}`) : undefined;
  if (address?.origin !== new URL(baseUrl).origin) {
    throw new Error('The address doesn’t belong to the financing service');
  }
  return address.href;
}

export const notFoundPage = (baseUrl: string): string => `${baseUrl}/404.html`;

const JSON_HEADERS = { 'Content-Type': 'application/json' };
const POINT_OF_SALE = '/application/api/pos/v1';

interface Merchant {
  baseUrl: string;
  merchantId: string;
}

/** Sends a request without the shopper's session, which the financing service must not get. */
export async function askFinancing(url: string, init: RequestInit = {}): Promise<unknown> {
  const answer = await fetch(url, { ...init, headers: { ...JSON_HEADERS, ...init.headers } });
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  return answer.json();
}

/** The page where the shopper finances an amount. */
export async function checkoutPage(
  { baseUrl, merchantId }: Merchant,
  cartAmount: string | number,
): Promise<string> {
  const query = new URLSearchParams({ merchantId });
  const hash = `${baseUrl}${POINT_OF_SALE}/oauth/merchant/generate/checkout/hash?${query}`;
  const answer = (await askFinancing(hash)) as {
    merchantInfo: { checkoutLandingUrlPath: string };
  };
  const amount = encodeURIComponent(cartAmount);
  const options = `&order_amount=${amount}&_=${Date.now()}&merchant_domain=*`;
  return pageOf(baseUrl, `${answer.merchantInfo.checkoutLandingUrlPath}${options}`);
}

/** The page that shows what the shopper could finance. */
export async function eligibilityPage(
  { baseUrl, merchantId }: Merchant,
  cartAmount: string | number,
): Promise<string> {
  const answer = (await askFinancing(
    `${baseUrl}${POINT_OF_SALE}/financing/getEligibleOffersForCIN`,
    {
      method: 'POST',
      headers: { merchant_id: merchantId },
      body: JSON.stringify({ currency: 'USD', amount: Number(cartAmount) }),
    },
  )) as { landing_url_path: string };
  return pageOf(baseUrl, `${answer.landing_url_path}&_=${Date.now()}`);
}
