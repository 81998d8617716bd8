/*
 * Hosts the steps of a return under one page header. The route parameters feed the provider, which
 * holds the flow; Block reads that flow and renders the component for its current step. Steps
 * don't navigate: they replace the flow, and Block renders again with the next component. While
 * the return is being sent, neither the close button nor navigation can leave the page.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { ExchangesStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { StepperProgressBar } from '@/ui/controls/StepperProgressBar';
import { PageHeader } from '@/ui/headers/PageHeader';
import { Step } from '@/ui/screens/Step';
import { useParams } from '@/ui/screens/useParams';
import { ask } from '@/ui/sheets/confirm';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles } from '@/ui/theme/spacing';
import { returnsExchangesExitEvent } from '../events';
import type { ReturnItem } from '../models';
import { selectIsPendingReturnSubmit } from '../selectors';
import { ExchangesItemDetailsBlock } from './blocks/ExchangesItemDetailsBlock';
import { ExchangesItemFulfillmentConfirmation } from './blocks/ExchangesItemFulfillmentConfirmation';
import { ExchangesItemProductExchangeBlock } from './blocks/ExchangesItemProductExchangeBlock';
import { ExchangesItemReturnOptionBlock } from './blocks/ExchangesItemReturnOptionBlock';
import { ExchangesItemReturnSummary } from './blocks/ExchangesItemReturnSummary';
import { ExchangesFlowContextProvider, useExchangesFlow } from './ExchangesFlowContext';
import { ExchangeFlowBlockNames, progressOf } from './flow';
import { ExchangesItemRefundMethod } from './refund/ExchangesItemRefundMethod';

/**
 * Merges the parameters of this route into the shared RouteParams type, which gives useParams
 * below its types. A caller must pass the order number and the chosen items.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ExchangesStackScreens.ITEM_DETAILS]: {
      orderNumber: string;
      products: ReturnItem[];
    };
  }
}

/** Asks about each chosen item in turn, then sends the return. */
export function ExchangesItemDetailsScreen() {
  const { orderNumber, products } = useParams<typeof ExchangesStackScreens.ITEM_DETAILS>();
  const navigation = useNavigation();
  // The page can't be closed until the result of the return is known.
  const isSending = useAppSelector(selectIsPendingReturnSubmit);
  // The empty callback means that a blocked attempt to leave has no effect and shows no message.
  usePreventRemove(isSending, () => {});

  function leave() {
    returnsExchangesExitEvent();
    navigation.goBack();
  }
  // The header button calls this instead of going back. Progress is held in component state, so
  // leaving discards it, which is why the shopper is asked first.
  function askToLeave() {
    if (isSending) return;
    ask('Cancel your return?', 'Exiting will not save your return/exchange progress.', [
      { text: 'Leave', onPress: leave },
      { text: 'Stay' },
    ]);
  }
  return (
    <View style={styles.page}>
      <PageHeader
        backIconVariant="close"
        onGoBackFunction={askToLeave}
        overrideBackFunction
        title="Make a return"
      />
      <ExchangesFlowContextProvider orderNumber={orderNumber} products={products}>
        <Block />
      </ExchangesFlowContextProvider>
    </View>
  );
}

/**
 * Every step that Block can meet needs an entry here, because the component is looked up by
 * flow.step.
 */
const BLOCKS = {
  [ExchangeFlowBlockNames.QUANTITY]: ExchangesItemDetailsBlock,
  [ExchangeFlowBlockNames.RETURN_OPTION]: ExchangesItemReturnOptionBlock,
  [ExchangeFlowBlockNames.EXCHANGE_PRODUCT]: ExchangesItemProductExchangeBlock,
  [ExchangeFlowBlockNames.FULFILLMENT_METHOD]: ExchangesItemFulfillmentConfirmation,
  [ExchangeFlowBlockNames.SUMMARY]: ExchangesItemReturnSummary,
  [ExchangeFlowBlockNames.REFUND]: ExchangesItemRefundMethod,
};

/**
 * Separate from the screen component because useExchangesFlow throws unless the provider is above
 * its caller.
 */
function Block() {
  const { flow } = useExchangesFlow();
  const Current = BLOCKS[flow.step];
  // The space keeps the indexes apart: item 1, piece 12 gives "1 12" and item 11, piece 2 gives
  // "11 2", which would both be "112" without it. A new key matters when the same component
  // follows itself, as when the return option is asked for piece 0 and then for piece 1.
  const piece = `${flow.itemIndex} ${flow.pieceIndex}`;
  return (
    <>
      <StepperProgressBar progressAsDecimal={progressOf(flow)} />
      <Step step={`${flow.step} ${piece}`} style={LayoutStyles.fill}>
        {/* Remounts the form for each piece. */}
        <Current key={piece} />
      </Step>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.GRAY_100 } });
