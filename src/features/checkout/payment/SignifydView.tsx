import { StyleSheet, View } from 'react-native';
import { apiUrl } from '@/api/http/request';
import { AuthService } from '@/api/session/AuthService';
import { reachable } from '@/core/config/environment';
import { useAppSelector } from '@/core/store/hooks';
import { segment } from '@/core/text/segment';
import { getCartId } from '@/features/cart/selectors';
import { GuardedWebView } from '@/platform/web-views/GuardedWebView';
import { Colors } from '@/ui/theme/colors';
import { signifydSessionId } from './signifydSessionId';

// The session isn't in the store, but selectors run after every action, so they notice a new one.
const selectBearerToken = () => AuthService.accessToken && AuthService.bearerToken;
const selectCustomerKey = () => AuthService.customerKey;

/** Connects the phone to the fraud screening of the order. It shows nothing. */
export function SignifydView() {
  const cartId = useAppSelector(getCartId);
  const bearerToken = useAppSelector(selectBearerToken);
  const customerKey = useAppSelector(selectCustomerKey);
  if (!bearerToken || !customerKey) return null;
  const uri = reachable(apiUrl(`security/signifyd/${segment(signifydSessionId(cartId))}`));
  return (
    <View aria-hidden style={styles.strip}>
      <GuardedWebView
        headers={{ Authorization: bearerToken, 'X-Quorvel-CustomerKey': customerKey }}
        // A web view loads an address only once, even if the session had expired.
        key={bearerToken + uri}
        origins={[new URL(uri).origin]}
        scrollEnabled={false}
        style={styles.page}
        uri={uri}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 24, backgroundColor: Colors.GRAY_100 },
  // Fully opaque web views have crashed some phones when the page was closed.
  page: { height: 24, opacity: 0.99, backgroundColor: Colors.GRAY_100 },
});
