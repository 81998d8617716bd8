/*
 * Shows a content page about the card and, for shoppers without the card, a button to apply. The
 * route's parameters can choose the page and say where the shopper came from. That origin travels
 * through `ApplyNow` to `useApplyNow`, and later decides which tab the shopper returns to. When
 * the bank's form closes, the account is checked for an approval while the shopper is already on
 * the way back.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectHasQuorvelVisa } from '@/api/account/selectors';
import { useIsGuest } from '@/api/auth/selectors';
import {
  BottomTabs,
  CartStackScreens,
  RootStackScreens,
  type VisaStackScreens,
  WalletStackScreens,
} from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { AccountLoaded } from '@/features/account/AccountLoaded';
import { selectVisaLandingDeliveryKey } from '@/features/content/audience/customerGroups';
import { ContentWithInjections } from '@/features/content/display/ContentWithInjections';
import { getContentPage } from '@/features/content/documents/operations';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { BottomBar } from '@/ui/screens/BottomBar';
import { returnOnTab } from '@/ui/screens/navigation';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { checkHasQuorvelVisaStatus } from './approval';
import { useApplyNow } from './useApplyNow';

const INVITATION = 'Please sign in or create an account\nto begin your application.';

declare module '@/core/routeParams' {
  interface RouteParams {
    [VisaStackScreens.VISA_LANDING]: {
      /** The content page to show. By default, it depends on whether the shopper has the card. */
      deliveryKey?: string;
      /**
       * Where the shopper opened the page. It is reported with the application, and
       * `CartStackScreens.CART` also changes the way back.
       */
      screenOrigin?: string;
    };
  }
}

/** Advertises the retailer's credit card, and links to the application. */
export function VisaLandingScreen() {
  const { deliveryKey, screenOrigin } = useParams<typeof VisaStackScreens.VISA_LANDING>();
  const dispatch = useAppDispatch();
  const pageKey = useParametricSelector(selectVisaLandingDeliveryKey, deliveryKey);
  const hasCard = useAppSelector(selectHasQuorvelVisa);
  // Runs again if the key changes, for example when the default page changes because the shopper
  // now has the card.
  useEffect(() => {
    dispatch(getContentPage({ payload: pageKey }));
  }, [dispatch, pageKey]);
  // `key` makes React mount the content anew for another page, so no local state is carried over.
  return (
    <View style={styles.screen}>
      <PageHeader backIconVariant="close" title="Quorvel Visa" />
      <ContentWithInjections contentId={pageKey} key={pageKey} />
      <AccountLoaded>{!hasCard && <ApplyNow screenOrigin={screenOrigin} />}</AccountLoaded>
    </View>
  );
}

/**
 * A component of its own, so that its hooks run only while the button is offered.
 */
function ApplyNow({ screenOrigin }: { screenOrigin?: string }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const isGuest = useIsGuest();
  const { signIn } = useNavigateAuth();
  const { isLoading, showApplyNow } = useApplyNow(screenOrigin);

  function comeBack() {
    // Not awaited: the check can take several delayed requests, and navigation shouldn't wait for
    // them.
    dispatch(checkHasQuorvelVisaStatus());
    // Any other origin, and none at all, leads to the wallet.
    if (screenOrigin === CartStackScreens.CART) {
      returnOnTab(navigation, BottomTabs.CART, CartStackScreens.CART);
    } else {
      returnOnTab(navigation, BottomTabs.WALLET, WalletStackScreens.WALLET_LANDING);
    }
  }
  // A guest is sent to sign in first, with `RootStackScreens.VISA` as the destination, and
  // requests no application address.
  return (
    <BottomBar>
      <GlobalButton
        disabled={isLoading}
        onPress={() =>
          isGuest ? signIn(RootStackScreens.VISA, INVITATION) : showApplyNow(comeBack)
        }
        renderIcon={buttonSpinner(isLoading)}
        title="Apply Now"
      />
    </BottomBar>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.WHITE } });
