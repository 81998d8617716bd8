/*
 * Holds the button at the bottom of the cart page. A remote setting decides between a link to the
 * web site and checkout in the app; only the latter looks at the state of the cart.
 */
import { StyleSheet, View } from 'react-native';
import { EnvironmentConfig, SITE_NAME } from '@/core/config/environment';
import { openLink } from '@/core/links/LinkOpener';
import { selectCheckoutInAppDisabled } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import {
  selectCartInventoryAlertString,
  selectPreventCheckoutAsEmployee,
} from '../readiness/selectors';
import { selectIsPendingCart } from '../selectors';
import { useCheckoutPress } from './useCheckoutPress';

/** Starts checkout, in the app or on the web site. */
export function CheckoutBar({ showTerms }: { showTerms: () => void }) {
  const isOnSite = useAppSelector(selectCheckoutInAppDisabled);
  return (
    <View style={styles.bar}>
      {isOnSite ? <SiteCheckoutButton /> : <CheckoutButton showTerms={showTerms} />}
    </View>
  );
}

const SiteCheckoutButton = () => (
  <GlobalButton
    onPress={() => openLink(EnvironmentConfig.QUORVEL_SITE_URL)}
    renderIcon={(color) => <Icons.ExternalLink color={color} />}
    title={`Checkout on ${SITE_NAME}`}
  />
);

/**
 * A component of its own, so that the checkout hook runs only when checkout happens in the app.
 * That hook is called while the props are built, so it must stay unconditional: no early return
 * may come before it.
 */
function CheckoutButton({ showTerms }: { showTerms: () => void }) {
  const isPending = useAppSelector(selectIsPendingCart);
  const isPrevented = useAppSelector(selectPreventCheckoutAsEmployee);
  // Compares with undefined, so whatever text the selector returns blocks checkout, as do a
  // pending cart and the employee rule.
  const hasUnavailable = useAppSelector(selectCartInventoryAlertString) !== undefined;
  return (
    <GlobalButton
      disabled={isPending || isPrevented || hasUnavailable}
      fontSize={20}
      lineHeight={28}
      onPress={useCheckoutPress(showTerms)}
      title="Checkout"
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X2,
    borderColor: Colors.GRAY_300,
    borderTopWidth: 1,
    backgroundColor: Colors.WHITE,
  },
});
