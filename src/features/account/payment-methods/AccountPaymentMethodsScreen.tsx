import { ScrollView, StyleSheet, View } from 'react-native';
import { getPaymentMethods } from '@/api/payment-methods/operations';
import {
  selectAccountPaymentMethods,
  selectIsPendingAccountPaymentMethods,
  selectPaymentMethodError,
} from '@/api/payment-methods/selectors';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Colors } from '@/ui/theme/colors';
import { AccountPaymentMethod } from './AccountPaymentMethod';

/** The cards and accounts that the customer pays with. */
export const AccountPaymentMethodsScreen = () => (
  <View style={styles.page}>
    <PageHeader title="Payment Methods" />
    <Methods />
  </View>
);

function Methods() {
  const dispatch = useAppDispatch();
  const methods = useAppSelector(selectAccountPaymentMethods);
  const isPending = useAppSelector(selectIsPendingAccountPaymentMethods);
  const error = useParametricSelector(selectPaymentMethodError, getPaymentMethods.typePrefix);
  if (isPending) return <FullScreenActivityIndicator />;
  if (methods.length === 0 && !error) {
    return (
      <EmptyDataState subtitle="You don't have any payment methods." title="Payment Methods" />
    );
  }
  return (
    <>
      <ErrorBox
        actionTitle="Try Again"
        message={error}
        onPress={() => dispatch(getPaymentMethods())}
      />
      <ScrollView contentContainerStyle={styles.list}>
        {methods.map((method) => (
          <AccountPaymentMethod key={method.id} method={method} />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  list: { gap: 1 },
});
