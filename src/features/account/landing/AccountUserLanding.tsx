/*
 * Draws the account tab for a signed-in customer: store, banner, account rows, sign-out button,
 * recent products and footer. Signing out goes through the store: the button dispatches the
 * operation, and `isSigningOut` then covers the page with a loader until the state changes again.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { signOutEvent } from '@/api/auth/events';
import { authLogoutCustomer } from '@/api/auth/operations';
import { selectIsSigningOut } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Banner } from '@/features/content/display/Banner';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { RecentlyViewedProducts } from '@/features/products/recent/RecentlyViewedProducts';
import { StoreInfoBlock } from '@/features/stores/info/StoreInfoBlock';
import { selectStoreId, selectStoreIds } from '@/features/stores/selectors';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { AccountAppCopyrightVersion } from './AccountAppCopyrightVersion';
import { AccountRows } from './AccountRows';

/** The height of the store's block, which appears once the stores have loaded. */
const STORE_HEIGHT = 130;

/** The account tab of a signed-in customer. */
export function AccountUserLanding() {
  const dispatch = useAppDispatch();
  const { name } = useRoute();
  const { width } = useWindowDimensions();
  const isSigningOut = useAppSelector(selectIsSigningOut);
  // The store's block keeps its reserved height until there is both a store ID and a list of
  // stores, so the content below doesn't jump when the block fills in.
  const storeId = useAppSelector(selectStoreId);
  const hasStores = useAppSelector(selectStoreIds).length > 0;

  // The event is logged first, while the customer is still signed in, under the name of the
  // current route.
  function signOut() {
    signOutEvent(name);
    dispatch(authLogoutCustomer());
  }
  // During sign-out the page is hidden with `display: 'none'` rather than unmounted, so it keeps
  // its state if signing out fails. The banner takes 80% of the window's width, at a ratio of 3 to
  // 2: a width of 390 gives margins of 39, and a banner of 312 by 208.
  return (
    <>
      {isSigningOut && <FullScreenActivityIndicator />}
      <SteadyScrollView style={[styles.page, isSigningOut && styles.hidden]}>
        <View style={{ minHeight: storeId && hasStores ? Spacing.X4 : STORE_HEIGHT }}>
          <StoreInfoBlock storeId={storeId} />
        </View>
        <View style={{ marginHorizontal: width / 10 }}>
          <Banner contentId={ContentKeys.MYQUORVEL_BANNER} height={(width * 0.8 * 2) / 3} />
        </View>
        <View style={styles.rows}>
          <AccountRows />
        </View>
        <View style={styles.signOut}>
          <GlobalButton onPress={signOut} title="Sign Out" variant="secondary" />
        </View>
        <RecentlyViewedProducts title="Items you recently explored" />
        <AccountAppCopyrightVersion />
      </SteadyScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.WHITE },
  hidden: { display: 'none' },
  rows: { marginTop: Spacing.X4 },
  signOut: { padding: Spacing.GUTTER_TEXT },
});
