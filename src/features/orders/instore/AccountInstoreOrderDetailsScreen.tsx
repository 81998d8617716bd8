/*
 * Draws the page for one in-store purchase from what the store already holds. The screen takes the
 * order number from the route, looks up the receipt under it, and chooses between the receipt, a
 * loader and an error. It requests nothing itself, so whoever opens the page must have dispatched
 * the request. `Receipt` then lays out the loaded data in blocks: the store and date, the items,
 * the payments and the totals.
 */
import { StyleSheet, Text, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { formatOnPhone } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { AccountStackScreens } from '@/core/routes';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { countOf } from '@/core/text/countOf';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { PageWithChat } from '@/features/support/PageWithChat';
import { Hr } from '@/ui/headers/Hr';
import { PageHeader } from '@/ui/headers/PageHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useParams } from '@/ui/screens/useParams';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import { AccountOrderCustomerSupportButton } from '../details/AccountOrderCustomerSupportButton';
import { selectIsPendingOrderId } from '../history/selectors';
import type { InstoreOrderDetailsModel } from '../instoreModels';
import { AmountRow } from '../rows/AmountRow';
import { OrderStatusText } from '../rows/OrderStatusText';
import { OrderStatus } from '../status';
import { AccountInstoreOrderProduct } from './AccountInstoreOrderProduct';
import { InstoreOrderPaymentMethod } from './InstoreOrderPaymentMethod';
import { ReceiptButton } from './ReceiptButton';

/**
 * Merges this page's parameters into the shared interface, so that the route name leads to the
 * type of its parameters. The entry has to match what callers pass when they navigate here.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [AccountStackScreens.INSTORE_ORDER_DETAILS]: { orderNumber: string };
  }
}

/** The receipt of an in-store purchase. It is loaded before the page opens. */
export function AccountInstoreOrderDetailsScreen() {
  const { orderNumber } = useParams<typeof AccountStackScreens.INSTORE_ORDER_DETAILS>();
  // Undefined if no receipt was stored under this number, be it still loading, failed or never
  // requested. `isPending` tells the first case from the others.
  const receipt = useAppSelector(({ orders }) => own(orders.instoreOrderDetails, orderNumber));
  const isPending = useParametricSelector(selectIsPendingOrderId, orderNumber);
  const title = receipt ? 'In-Store Order' : 'In-store Order';
  // Exactly one of the three states is drawn. A stored receipt wins over a pending request, so
  // loading it again doesn't replace it with the loader. The chat button is there in all three, so
  // a shopper can ask for help even when the receipt is missing.
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      <PageWithChat>
        {receipt && <Receipt receipt={receipt} />}
        {!receipt && isPending && <FullScreenActivityIndicator />}
        {!receipt && !isPending && (
          <EmptyDataState subtitle={UIMessages.GENERIC_ERROR} title="Error" />
        )}
        <LiveChatFloatingActionButton origin="account order details screen" />
      </PageWithChat>
    </View>
  );
}

/**
 * The heading counts the lines of the receipt, not the units: a single line with a quantity of 2
 * reads "Purchased (1 Item)". Lines and payments are keyed by position because their contents may
 * repeat, which works as long as the lists aren't reordered while shown.
 */
function Receipt({ receipt }: { receipt: InstoreOrderDetailsModel }) {
  // The store's name may be empty, and the greeting then ends in "with us" instead of naming the
  // store.
  const { purchaseDate, storeName, items, paymentDetails, receiptImageUrl } = receipt;
  // Both levels are nested records in the model, so they exist even if the service sent no payment
  // details, and need no check here.
  const { paymentMethod, paymentTotals } = paymentDetails;
  // Taken off its object and called on its own, so it must not depend on `this`.
  const { toCurrency } = FormatUtility;
  return (
    <SteadyScrollView contentContainerStyle={styles.blocks}>
      <View style={[styles.block, styles.centered]}>
        <OrderStatusText status={OrderStatus.PURCHASED} />
        <Text maxFontSizeMultiplier={1.5} style={styles.thanks}>
          {`Thanks for shopping ${storeName ? `at ${storeName} Quorvel` : 'with us'}`}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {formatOnPhone(purchaseDate, 'MM/DD/YY')}
        </Text>
        <ReceiptButton url={receiptImageUrl} />
      </View>
      <View style={styles.block}>
        <Heading style={styles.title}>{`Purchased (${countOf(items.length, 'Item')})`}</Heading>
        {items.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an item that was bought and returned appears twice
          <AccountInstoreOrderProduct item={item} key={index} />
        ))}
      </View>
      <View style={styles.block}>
        <Heading style={styles.title}>Details</Heading>
        <Hr marginVertical={Spacing.X3} />
        <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
          Payment Methods
        </Text>
        {paymentMethod.map((payment, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two payments may look the same
          <InstoreOrderPaymentMethod key={index} paymentMethod={payment} />
        ))}
      </View>
      <View style={styles.block}>
        <AmountRow label="Subtotal" value={toCurrency(paymentTotals.subtotal)} />
        <AmountRow label="Sales Tax" value={toCurrency(paymentTotals.tax)} />
        <AmountRow label="Total" style={styles.total} value={toCurrency(paymentTotals.total)} />
      </View>
      <AccountOrderCustomerSupportButton />
    </SteadyScrollView>
  );
}

/**
 * The page's neutral background shows through the gaps between the white blocks and so separates
 * them. In `title`, the font family and size come after the spread because they override those of
 * the large body text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.NEUTRAL },
  blocks: { gap: Spacing.X2 },
  block: { gap: Spacing.X2, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  centered: { alignItems: 'center' },
  thanks: { ...HeadingTextStyles.title2, textAlign: 'center' },
  text: BodyTextStyles.medium,
  title: { ...BodyTextStyles.large, fontFamily: FONT_FAMILY.ROBOTO.BOLD, fontSize: 18 },
  subtitle: { ...BodyTextStyles.medium, fontWeight: '500' },
  total: HeadingTextStyles.title4,
});
