import type { ReactNode } from 'react';
import { ContentModuleContext } from './ContentModuleContext';
import { handleUrlSlug } from './handleUrlSlug';
import type { LinkModel } from './link';
import { useContentDestinations } from './useContentDestinations';

/** Makes the links of content modules work. It must be inside a screen. */
export function ContentModuleContextProvider({ children }: { children: ReactNode }) {
  const to = useContentDestinations();

  function onPressContent(link?: LinkModel) {
    if (!link) return;
    if (link.pageID) to.openCampaign({ campaignId: link.pageID });
    else if (link.useApplyNow) to.navigateToCardLanding();
    else if (link.urlSlug) handleUrlSlug(link.urlSlug, to);
    else if (link.productID) to.openProducts(link.productID.split('|'));
    else to.openProductList(link);
  }

  return <ContentModuleContext value={{ onPressContent }}>{children}</ContentModuleContext>;
}
