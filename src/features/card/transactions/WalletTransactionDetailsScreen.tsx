/*
 * Shows the facts of one transaction that is already in the store. The route carries only the ids
 * of the card and the transaction; the screen selects the rest and requests nothing itself.
 * `creditOrDebit` is used twice: it decides the sign and colour of the amount, and it is the text
 * under "Type".
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { RootStackScreens, type WalletStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { PrivacyNotice } from '@/features/sign-in/notices/PrivacyNotice';
import { IconButton } from '@/ui/buttons/IconButton';
import { Hr } from '@/ui/headers/Hr';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Icons } from '@/ui/icons/Icons';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectTransactionDetails, type TransactionKey } from './selectors';
import { TransactionAmount } from './TransactionAmount';

/**
 * Merges this route's parameters into the app-wide `RouteParams`, which is how `useParams` below
 * knows their types. The screen that navigates here must pass the same key.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [WalletStackScreens.WALLET_TRANSACTION_DETAILS]: TransactionKey;
  }
}

export function WalletTransactionDetailsScreen() {
  const navigation = useNavigation();
  const { cardId, transactionId } =
    useParams<typeof WalletStackScreens.WALLET_TRANSACTION_DETAILS>();
  // May be undefined, for example if the store doesn't have this transaction. That is why each
  // access below uses `?.`: the labels stay and their values are blank.
  const transaction = useParametricSelector(selectTransactionDetails, { cardId, transactionId });
  // The amount falls back to a blank instead of an empty string, so that its text keeps the height
  // of a line. With no transaction the type is undefined too, so the blank gets no minus sign.
  return (
    <ScrollView>
      <PageHeader
        renderRight={() => (
          <IconButton
            label="Help"
            onPress={() => navigation.navigate(RootStackScreens.VISA_SUPPORT)}
          >
            <Icons.HelpCircle color={Colors.BRAND_PRIMARY} />
          </IconButton>
        )}
        title="Details"
      />
      <View style={styles.card}>
        <View style={styles.pair}>
          <Fact label="Date">{transaction?.date}</Fact>
          <View style={styles.right}>
            <Label text="Amount" />
            <TransactionAmount
              amount={transaction?.amount ?? ' '}
              type={transaction?.creditOrDebit}
            />
          </View>
        </View>
        <Hr />
        <Fact isName label="Merchant Name">
          {transaction?.description}
        </Fact>
        <Hr />
        <View style={styles.pair}>
          <Fact label="Type">{transaction?.creditOrDebit}</Fact>
          <Fact label="Status">{transaction?.status}</Fact>
        </View>
      </View>
      <PrivacyNotice linkingUrl={ExternalLinks.bankPrivacyNotice} />
    </ScrollView>
  );
}

const Label = ({ text }: { text: string }) => (
  <Text maxFontSizeMultiplier={1.5} style={styles.label}>
    {text}
  </Text>
);

interface FactProps {
  label: string;
  /** Keeps the merchant's spelling instead of capitalizing words. */
  isName?: boolean;
  children: ReactNode;
}

/**
 * Words are capitalized by style only, so the stored text stays as the bank sent it. `isName`
 * switches that off for the merchant.
 */
const Fact = ({ label, isName = false, children }: FactProps) => (
  <View style={styles.fact}>
    <Label text={label} />
    <Text maxFontSizeMultiplier={1.5} style={[styles.value, !isName && styles.capitalized]}>
      {children}
    </Text>
  </View>
);

/**
 * `flex: 1` gives two facts in a pair equal halves. Beside the amount, which has no `flex`, the
 * date takes the width that is left.
 */
const styles = StyleSheet.create({
  card: { padding: Spacing.GUTTER_TEXT, backgroundColor: Colors.WHITE },
  pair: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.X4 },
  fact: { flex: 1 },
  right: { alignItems: 'flex-end' },
  label: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
  value: { ...BodyTextStyles.medium, color: Colors.TEXT },
  capitalized: { textTransform: 'capitalize' },
});
