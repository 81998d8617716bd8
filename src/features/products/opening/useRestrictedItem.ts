/*
 * Supplies the restricted flag of the current product and a function that asks the shopper whether
 * to continue on the web site. The alert's texts and the choice between two page addresses come
 * from remote configuration. Each button reports its own analytics event, and Continue then opens
 * the link.
 */
import { use } from 'react';
import { EnvironmentConfig } from '@/core/config/environment';
import { openLink } from '@/core/links/LinkOpener';
import {
  selectRestrictedItemAlternativeUrlEnabled,
  selectRestrictedProductMessage,
  selectRestrictedProductTitle,
} from '@/core/remote-config/selectors';
import { AppAnalytics } from '@/core/reports/analytics';
import { useAppSelector } from '@/core/store/hooks';
import { SystemAlert } from '@/platform/alerts';
import { selectIsRestrictedItem } from '../details/selectors';
import { ProductIdContext, useProductIdSelector } from '../ProductIdContext';
import { productAddress } from '../ShareHelper';

/**
 * The path is appended without a slash, so the configured site URL has to end with one.
 */
const OTHER_ADDRESS = `${EnvironmentConfig.QUORVEL_SITE_URL}on/demandware.store/Sites-quorvel-Site/en_US/AppProduct-Show`;
const CAMPAIGN = 'utm_campaign=app_restricted_product&utm_medium=app&utm_source=quorvelapp';

/** For products that the app may not sell: offers to open their page on the web site. */
export function useRestrictedItem() {
  const idOfPage = use(ProductIdContext);
  const isRestrictedItem = useProductIdSelector(selectIsRestrictedItem);
  const title = useAppSelector(selectRestrictedProductTitle);
  const message = useAppSelector(selectRestrictedProductMessage);
  const hasOtherAddress = useAppSelector(selectRestrictedItemAlternativeUrlEnabled);

  function goToRestrictedItem(productId?: string, productName?: string) {
    // An empty id also falls back to the product of the surrounding page.
    const id = productId || idOfPage;
    const report = (user_action: 'cancel' | 'continue') =>
      AppAnalytics.logEvent({
        event: 'restricted_product_alert',
        user_action,
        product_id: id,
        product_name: productName,
      });
    // The first address already has a query, so the campaign follows an ampersand. The second one
    // starts its query here, which requires productAddress to return an address without one.
    const page = hasOtherAddress
      ? `${OTHER_ADDRESS}?pid=${encodeURIComponent(id)}&${CAMPAIGN}`
      : `${productAddress(id)}?${CAMPAIGN}`;
    const openOnSite = () => {
      report('continue');
      openLink(page);
    };
    const buttons = [
      { text: 'Cancel', onPress: () => report('cancel') },
      { text: 'Continue', onPress: openOnSite },
    ];
    // The alert can also be dismissed without a button, and the reports are attached to the
    // buttons alone.
    SystemAlert.show(title, message, buttons, { cancelable: true });
  }

  return { isRestrictedItem, goToRestrictedItem };
}
