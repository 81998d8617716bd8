/*
 * Sums up the answers before the return is sent. The pieces of the flow are listed twice if they
 * are exchanged: once as returned and once as shipped to the shopper. The refund then decides how
 * the return ends: with money due the flow goes on to the refund step, and without it this page
 * submits the return itself. That is why the page also handles a pending request and its error.
 */
import { StyleSheet, Text } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { countOf } from '@/core/text/countOf';
import { Hr } from '@/ui/headers/Hr';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { AmountRow } from '../../../rows/AmountRow';
import { ReturnedProduct } from '../../ReturnedProduct';
import { ExchangedProductDetailsRow } from '../ExchangedProductDetailsRow';
import { useExchangesFlow } from '../ExchangesFlowContext';
import { allPieces, ExchangeFlowBlockNames, goBack, refundOf, summaryOf, totalsOf } from '../flow';
import { ReturnProduct, ReturnSection, ReturnStepPage } from '../ReturnStepPage';
import { useSubmitReturn } from '../useSubmitReturn';

const { toCurrency } = FormatUtility;

/**
 * Counts pieces rather than rows, so a row with quantity 2 adds 2 to the number.
 */
const numberOfItems = (pieces: unknown[]) => countOf(pieces.length, 'Item');

/** Shows the returned products, the exchanges and the refund. */
export function ExchangesItemReturnSummary() {
  const { flow, setFlow } = useExchangesFlow();
  const { submit, isPending, error } = useSubmitReturn();
  // Includes the exchanged pieces, because the shopper sends those back too.
  const returned = allPieces(flow);
  // Pieces to be refunded have no newSku and drop out here. Of three pieces with one exchanged,
  // "Returning" counts 3 and "Shipping to you" counts 1.
  const sent = returned.filter(({ newSku }) => newSku);
  const returnTotals = totalsOf(returned);
  // These totals are zero when nothing is exchanged, which hides the "New Order Total" row.
  const newTotals = totalsOf(sent);
  // Comes from the same function as the amount on the refund step, so both pages show the same
  // number. Three pieces at 83.34 with one exchanged leave 166.68.
  const refund = refundOf(flow);
  // Controls the button text, the colour of the amount and what goOn does, so the three can't
  // disagree. A refund of exactly 0 isn't due.
  const isRefundDue = refund > 0;

  // The summary sets the refund step directly and keeps the rest of the flow. When nothing is due,
  // submit still needs a method, so it gets GIFT_CARD although there is no money to pay out.
  const goOn = () =>
    isRefundDue ? setFlow({ ...flow, step: ExchangeFlowBlockNames.REFUND }) : submit('GIFT_CARD');
  return (
    <ReturnStepPage
      error={error}
      isPending={isPending}
      nextText={isRefundDue ? 'Continue' : 'Submit'}
      onPressNext={goOn}
      onPressPrev={() => setFlow(goBack(flow))}
    >
      <ReturnSection>
        <SectionHeader subtitle={numberOfItems(returned)} title="Returning" />
        {summaryOf(flow).map(({ product, quantity, wish }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: pieces of one item may appear in two groups
          <ReturnProduct key={index}>
            <ReturnedProduct price={product.unitPrice} product={product} quantity={quantity}>
              <Text maxFontSizeMultiplier={1.5} style={styles.wish}>
                {wish}
              </Text>
            </ReturnedProduct>
          </ReturnProduct>
        ))}
        <AmountRow label="Return Subtotal" value={toCurrency(returnTotals.subtotal)} />
        <AmountRow label="Sales Tax Refund" value={toCurrency(returnTotals.tax)} />
        <AmountRow
          label="Return Total"
          style={styles.total}
          value={toCurrency(returnTotals.total)}
        />
      </ReturnSection>
      {sent.length > 0 && (
        <ReturnSection>
          <SectionHeader subtitle={numberOfItems(sent)} title="Shipping to you" />
          {sent.map(({ product, newSku = '' }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two pieces may be exchanged for the same variant
            <ReturnProduct key={index}>
              <ExchangedProductDetailsRow
                newSku={newSku}
                price={product.unitPrice}
                product={product}
              />
            </ReturnProduct>
          ))}
          <AmountRow label="Subtotal" value={toCurrency(newTotals.subtotal)} />
          <AmountRow label="Sales Tax" value={toCurrency(newTotals.tax)} />
          <AmountRow label="Total" style={styles.total} value={toCurrency(newTotals.total)} />
        </ReturnSection>
      )}
      <ReturnSection>
        <AmountRow label="Returned Items Total" value={toCurrency(returnTotals.total)} />
        {newTotals.total > 0 && (
          <AmountRow label="New Order Total" value={toCurrency(newTotals.total)} />
        )}
        <Hr marginVertical={0} />
        <AmountRow
          label="Refund Amount"
          style={[styles.total, isRefundDue ? styles.due : styles.nothing]}
          value={toCurrency(refund)}
        />
      </ReturnSection>
    </ReturnStepPage>
  );
}

/**
 * The refund amount combines total with due or nothing, which add just a colour: green for money
 * to come, grey for none.
 */
const styles = StyleSheet.create({
  wish: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY, textAlign: 'right' },
  total: HeadingTextStyles.title4,
  due: { color: Colors.GREEN },
  nothing: { color: Colors.GRAY_500 },
});
