/*
 * Finds the page for a financing flow and hands it to the component once known. `findPage` picks
 * the address by flow type, and the hook turns a failure into the not-found page.
 */
import { useEffect, useState } from 'react';
import { logNonFatal } from '@/core/reports/crashLogger';
import type { FinancingParams } from './flows';
import { checkoutPage, eligibilityPage, notFoundPage, pageOf } from './pages';

interface FinancingPage {
  uri: string;
  /** The event to send to the page once it has loaded. */
  event?: 'initialize' | 'check-eligibility';
}

interface Merchant {
  baseUrl: string;
  merchantId: string;
}

async function findPage(
  { type, config }: FinancingParams,
  merchant: Merchant,
): Promise<FinancingPage> {
  const { url, offlineUrl = '', cartAmount = '' } = config;
  if (type === 'Offline') return { uri: pageOf(merchant.baseUrl, offlineUrl) };
  if (type === 'Eligibility') {
    return { uri: await eligibilityPage(merchant, cartAmount), event: 'check-eligibility' };
  }
  // The suffix starts with `&`, so the known address must already have a query. No event goes with
  // it, unlike the page from `checkoutPage`.
  if (url) return { uri: `${url}&platform=native` };
  return { uri: await checkoutPage(merchant, cartAmount), event: 'initialize' };
}

/** Returns the page of a flow; undefined while it is being loaded. */
export function useFinancingPage(
  flow: FinancingParams,
  { baseUrl, merchantId }: Merchant,
): FinancingPage | undefined {
  const [page, setPage] = useState<FinancingPage>();
  // Ignore later changes of the parameters.
  const [opened] = useState(flow);
  useEffect(() => {
    // Cleanup clears this flag, so a late answer for an earlier merchant or an unmounted component
    // is dropped.
    let isCurrent = true;
    // `findPage` is async, so even an error thrown by `pageOf` arrives as a rejection and is
    // logged here.
    findPage(opened, { baseUrl, merchantId })
      .catch((error) => {
        logNonFatal(error, 'useFinancingPage');
        return { uri: notFoundPage(baseUrl) };
      })
      .then((found) => isCurrent && setPage(found));
    return () => {
      isCurrent = false;
    };
  }, [opened, baseUrl, merchantId]);
  return page;
}
