/*
 * Reads four settings from the store with selectors and copies them to analytics as user
 * properties. The hook returns nothing, but its selectors render the calling component again when
 * a setting changes.
 */
import { useEffect } from 'react';
import {
  selectCheckoutLiveChatTooltipEnabled,
  selectForceAuthedCheckoutEnabled,
  selectShopCategoryLayoutStyle,
  selectTabLabelsEnabled,
} from '@/core/remote-config/selectors';
import { AppAnalytics } from '@/core/reports/analytics';
import { useAppSelector } from '@/core/store/hooks';

/** Reports the remote settings that affect the shopper to analytics. */
export function useRemoteUserProperties(): void {
  const properties = {
    has_checkout_live_chat_tooltip_enabled: useAppSelector(selectCheckoutLiveChatTooltipEnabled),
    shop_category_layout_style: useAppSelector(selectShopCategoryLayoutStyle),
    has_force_auth_checkout: useAppSelector(selectForceAuthedCheckoutEnabled),
    has_tab_labels_enabled: useAppSelector(selectTabLabelsEnabled),
  };

  // Without a dependency list, this runs after every render and sends unchanged values too.
  useEffect(() => {
    for (const [name, value] of Object.entries(properties)) {
      // Values are sent as text, so `false` becomes "false".
      AppAnalytics.setUserProperty(name, String(value));
    }
  });
}
