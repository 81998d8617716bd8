/*
 * Draws the account page that lists the customer's saved payment methods. The frame and its header
 * appear at once, while the inner component chooses between a spinner, the empty message and the
 * list. The rows come from the store, and the state of the read goes to `Loaded`, together with
 * whether rows are already held.
 */
import { StyleSheet, View } from 'react-native';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import {
  selectAccountPaymentMethods,
  selectIsPendingAccountPaymentMethods,
} from '@/api/payment-methods/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Loaded } from '@/ui/screens/Loaded';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { Colors } from '@/ui/theme/colors';
import { AccountPaymentMethod } from './AccountPaymentMethod';

export const AccountPaymentMethodsScreen = () => (
  <View style={styles.page}>
    <PageHeader title="Payment Methods" />
    <Methods />
  </View>
);

function Methods() {
  const methods = useAppSelector(selectAccountPaymentMethods);
  const isPending = useAppSelector(selectIsPendingAccountPaymentMethods);
  const list = useRead(getPaymentMethods, undefined);
  // The hooks above must run before this return, because React needs the same hooks in the same
  // order on each render.
  if (isPending) return <FullScreenActivityIndicator />;
  // The empty message is a child of `Loaded`, so a failed read doesn't claim that there are no
  // payment methods.
  return (
    <Loaded
      failure="Something went wrong please try again later"
      isHeld={methods.length > 0}
      reads={[list]}
    >
      {methods.length === 0 ? (
        <EmptyDataState subtitle="You don't have any payment methods." title="Payment Methods" />
      ) : (
        <SteadyScrollView contentContainerStyle={styles.list}>
          {methods.map((method) => (
            <AccountPaymentMethod key={method.id} method={method} />
          ))}
        </SteadyScrollView>
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  list: { gap: 1 },
});
