import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { failureToast } from '@/core/messages/toasts';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { IconButton } from '@/ui/buttons/IconButton';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Loaded } from '@/ui/screens/Loaded';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { confirm } from '@/ui/sheets/confirm';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import type { CardFundingAccountModel } from '../models';
import { deleteFundingAccount, getFundingAccounts } from '../operations';
import { bankErrorText, selectFundingAccounts, selectIsPendingFundingAccounts } from '../selectors';

/** The bank accounts from which the card can be paid. */
export function AccountVisaPaymentMethodsScreen() {
  const navigation = useNavigation();
  usePreventScreenCapture();
  return (
    <View style={styles.page}>
      <PageHeader
        renderRight={() => (
          <IconButton
            label="Add Payment Method"
            onPress={() => navigation.navigate(AccountStackScreens.VISA_ADD_PAYMENT_METHOD)}
          >
            <Icons.Plus color={Colors.BRAND_PRIMARY} />
          </IconButton>
        )}
        title="Payment Methods"
      />
      <BankAccounts />
    </View>
  );
}

function BankAccounts() {
  const accounts = useAppSelector(selectFundingAccounts);
  const isPending = useAppSelector(selectIsPendingFundingAccounts);
  const read = useRead(getFundingAccounts, undefined);
  if (isPending) return <FullScreenActivityIndicator />;
  return (
    <Loaded failure="Your payment methods didn’t load." isHeld={accounts.length > 0} reads={[read]}>
      {accounts.length === 0 ? (
        <View style={styles.empty}>
          <Text style={styles.emptyText}>{'No Payment\nMethods'}</Text>
        </View>
      ) : (
        <SteadyScrollView contentContainerStyle={styles.list}>
          {accounts.map((account) => (
            <BankAccount account={account} key={account.fundingAccountIdentifier} />
          ))}
        </SteadyScrollView>
      )}
    </Loaded>
  );
}

function BankAccount({ account }: { account: CardFundingAccountModel }) {
  const dispatch = useAppDispatch();
  const remove = () =>
    dispatch(
      deleteFundingAccount({
        payload: account.fundingAccountIdentifier,
        onError: (error) => dispatch(failureToast(bankErrorText(error))),
      }),
    );
  const ask = () =>
    confirm(
      'Please Confirm',
      'Are you sure you want to remove this payment method?',
      'Remove',
      remove,
    );
  return (
    <RowWrapper>
      <View style={styles.row}>
        <IconButton label={`Remove ${account.accountDescription}`} onPress={ask}>
          <Icons.Trash color={Colors.BRAND_PRIMARY} />
        </IconButton>
        <Text maxFontSizeMultiplier={1.5} style={styles.name}>
          {account.accountDescription}
        </Text>
      </View>
    </RowWrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  list: { gap: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  emptyText: { ...HeadingTextStyles.title2, textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X4,
  },
  name: { ...BodyTextStyles.medium, flexShrink: 1, textTransform: 'uppercase' },
});
