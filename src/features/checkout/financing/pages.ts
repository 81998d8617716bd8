/** Addresses come in answers and parameters: only the financing service's own pages are opened. */
export function pageOf(baseUrl: string, path: string): string {
  const address = URL.canParse(`${baseUrl}${path}`) ? new URL(`${baseUrl}${path}`) : undefined;
  if (address?.origin !== new URL(baseUrl).origin) {
    throw new Error('The address is not the financing service’s');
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

/** A plain request: the service knows nothing of the shopper's session. */
export async function askFinancing(url: string, init: RequestInit = {}): Promise<unknown> {
  const answer = await fetch(url, { ...init, headers: { ...JSON_HEADERS, ...init.headers } });
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  return answer.json();
}

/** The page on which an amount is financed. */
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

/** The page that tells the shopper what could be financed. */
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
