/*
 * Shows one order to a signed-in shopper and asks anyone else to sign in first. The session
 * decides between the two, so the page changes by itself when the shopper signs in or the session
 * ends. `Order` mounts only with a session, and then its fetch leads to a loader, an error with a
 * retry, or the order itself. The header and the chat button stay in place throughout.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsSignedOut } from '@/api/auth/selectors';
import { AccountStackScreens } from '@/core/routes';
import { useNavigateAuth } from '@/features/sign-in/useNavigateAuth';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { PageWithChat } from '@/features/support/PageWithChat';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';
import { OrderPage } from './OrderPage';
import { useOrderFetch } from './useOrderFetch';

const SIGN_IN_FIRST = 'Please sign in to view your order details.';

/**
 * Adds this screen's parameters to the shared route types. The number is optional on both routes,
 * so the screen falls back to an empty string.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [AccountStackScreens.ORDER_DETAILS]: { orderNumber?: string };
    [AccountStackScreens.ORDER_STATUS]: { orderNumber?: string };
  }
}

/** One order, opened from the history or from a link. */
export function AccountOrderDetailsScreen() {
  const { orderNumber = '' } = useParams<
    typeof AccountStackScreens.ORDER_DETAILS | typeof AccountStackScreens.ORDER_STATUS
  >();
  const isSignedOut = useIsSignedOut();
  // The key ties `Order` to its number: if the same screen gets another number, React mounts a new
  // one, and no local state of the former order carries over.
  return (
    <View style={styles.page}>
      <PageHeader title={`#${orderNumber}`} />
      <PageWithChat>
        {isSignedOut ? <SignInRequired /> : <Order key={orderNumber} orderNumber={orderNumber} />}
        <LiveChatFloatingActionButton origin="account order details screen" />
      </PageWithChat>
    </View>
  );
}

/** Opens the sign-in at once, and offers it again after the shopper has closed it. */
function SignInRequired() {
  const { signIn } = useNavigateAuth();
  const whileOpen = useWhileOpen();
  const askToSignIn = () => signIn(AccountStackScreens.ORDER_DETAILS, SIGN_IN_FIRST);
  // The session can also end while another page covers this one. Then wait for the shopper to
  // return.
  const askAtOnce = useEffectEvent(whileOpen(askToSignIn));
  // The empty list makes this run when the component mounts and not at each render, so closing the
  // sign-in doesn't open it again at once. The effect event still sees the values of the latest
  // render.
  useEffect(() => askAtOnce(), []);
  return (
    <EmptyDataState
      buttonText="Sign In"
      onPress={askToSignIn}
      subtitle={SIGN_IN_FIRST}
      title="Sign In Required"
    />
  );
}

/**
 * Checks for the error first, so a failed fetch offers the retry and doesn't leave the shopper
 * with an endless loader. With neither an error nor a valid order, the fetch counts as still
 * running.
 */
function Order({ orderNumber }: { orderNumber: string }) {
  const { hasValidOrder, hasFetchError, tryAgain } = useOrderFetch(orderNumber);
  if (hasFetchError) {
    return (
      <EmptyDataState
        onPress={tryAgain}
        subtitle="Unable to load order details. Please try again."
        title="Error"
      />
    );
  }
  if (!hasValidOrder) return <FullScreenActivityIndicator />;
  return (
    <SteadyScrollView style={LayoutStyles.fill}>
      <OrderPage orderNumber={orderNumber} />
    </SteadyScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.GRAY_100 } });
