/*
 * Shows the start of a card's history below the details of the card, with two ways into the
 * search: an icon in the title and a button in the footer. Unlike the list of pending
 * transactions, its footer doesn't load older pages, since the rows are cut to the first ten
 * transactions anyway. Rows come from the store, and `useFreshTransactions` and `TransactionList`
 * see to the loading.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { RootStackScreens, WalletStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { WalletHeaderVisaDetails } from '@/features/card-bill/overview/WalletHeaderVisaDetails';
import { PrivacyNotice } from '@/features/sign-in/notices/PrivacyNotice';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { useParams } from '@/ui/screens/useParams';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { selectAccountLabel } from '../../accounts/selectors';
import { walletViewMoreTransactionsEvent } from '../events';
import { ListTitle } from '../ListTitle';
import { selectLast10TransactionsByMonth } from '../rows';
import { selectIsPendingTransactions } from '../selectors';
import { TransactionList } from '../TransactionList';
import { useFreshTransactions } from './useFreshTransactions';

/**
 * Adds the parameters of this route to the shared `RouteParams`, so that `useParams` returns a
 * typed `cardId`.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [WalletStackScreens.WALLET_TRANSACTIONS]: { cardId: string };
  }
}

/** A card's latest transactions. */
export function WalletTransactionsScreen() {
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  const { cardId } = useParams<typeof WalletStackScreens.WALLET_TRANSACTIONS>();
  const label = useParametricSelector(selectAccountLabel, cardId);
  // Holds the title row, then month headings and transactions. Without transactions it has exactly
  // two rows, the title and the loading row; a single transaction already makes three, with its
  // heading. The footer's `rows.length > 2` therefore means that there is at least one
  // transaction.
  const rows = useParametricSelector(selectLast10TransactionsByMonth, cardId);
  const isPending = useParametricSelector(selectIsPendingTransactions, cardId);
  usePreventScreenCapture();
  // Asks for the first page even if transactions are already stored, and without a start date, so
  // that the list isn't limited to the dates of an earlier search.
  useFreshTransactions(cardId);

  // `path` goes to analytics only, while `keyboardFocus` goes to the search screen: true from the
  // icon, false from the button. The lock is asked first, so a refused press isn't logged.
  function openSearch(path: string, keyboardFocus: boolean) {
    if (!navigateLock()) return;
    walletViewMoreTransactionsEvent(path);
    navigation.navigate(WalletStackScreens.WALLET_TRANSACTIONS_SEARCH, { cardId, keyboardFocus });
  }
  return (
    <>
      <PageHeader
        backgroundColor={Colors.WHITE}
        renderRight={() => (
          <TextButton
            onPress={() => navigation.navigate(RootStackScreens.VISA_SUPPORT)}
            title="Help"
          />
        )}
        title={label}
      />
      <TransactionList
        cardId={cardId}
        footer={
          <View style={styles.footer}>
            {rows.length > 2 && (
              <GlobalButton
                disabled={isPending}
                onPress={() => openSearch('See More Transactions Button', false)}
                title="See More Transactions"
                variant="secondary"
              />
            )}
            <PrivacyNotice linkingUrl={ExternalLinks.bankPrivacyNotice} />
          </View>
        }
        header={<WalletHeaderVisaDetails cardId={cardId} />}
        rows={rows}
        title={
          <ListTitle title="Recent Transactions">
            <IconButton label="Search Transactions" onPress={() => openSearch('Search Icon', true)}>
              <Icons.Search color={Colors.BRAND_PRIMARY} size={25} />
            </IconButton>
          </ListTitle>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ footer: { padding: Spacing.GUTTER } });
