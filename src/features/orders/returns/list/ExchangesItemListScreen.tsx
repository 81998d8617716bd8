/*
 * Offers the two ways to return an order's products: in a store, or by mail after choosing items.
 * `WaysToReturn` reads the items from the store by order number and decides between a loader, an
 * error and the choices; it doesn't request them itself. The chosen products live in
 * `ReturnByMail` until Continue passes them to the next screen as route parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ParamsOf } from '@/core/routeParams';
import { ExchangesStackScreens } from '@/core/routes';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { PageWithChat } from '@/features/support/PageWithChat';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { PageHeader } from '@/ui/headers/PageHeader';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { BottomBar } from '@/ui/screens/BottomBar';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { beginReturnsAndExchangesEvent } from '../events';
import type { AvailableItemsToReturnModel, ReturnItem } from '../models';
import { selectIsPendingOrdersToReturn, selectReturnItems } from '../selectors';
import { ReturnItemsList } from './ReturnItemsList';
import { StoreReturnDetailsBlock } from './StoreReturnDetailsBlock';

/**
 * Both parameters are optional, so the screen can open before the items are known and get
 * `hasError` later.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ExchangesStackScreens.ITEM_LIST]: {
      orderNumber?: string;
      /** The returnable items failed to load. */
      hasError?: boolean;
    };
  }
}

/** Lets the shopper choose what to return, in a store or by mail. */
export function ExchangesItemListScreen() {
  const params = useParams<typeof ExchangesStackScreens.ITEM_LIST>();
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader title="Make a Return" />
      <WaysToReturn {...params} />
    </View>
  );
}

function WaysToReturn({
  orderNumber = '',
  hasError,
}: ParamsOf<typeof ExchangesStackScreens.ITEM_LIST>) {
  const items = useParametricSelector(selectReturnItems, orderNumber);
  const isPending = useAppSelector(selectIsPendingOrdersToReturn);
  // Must come before the check for items: while they load they may be missing, and the shopper
  // would see an error instead of the loader.
  if (isPending) return <FullScreenActivityIndicator />;
  // `hasError` wins even if the store still has items for this order.
  if (hasError || !items) return <ExchangeErrorState />;
  return (
    <PageWithChat>
      <SteadyScrollView contentContainerStyle={styles.blocks}>
        <StoreReturnDetailsBlock orderNumber={orderNumber} />
        <ReturnByMail items={items} orderNumber={orderNumber} />
      </SteadyScrollView>
      <LiveChatFloatingActionButton origin="Make a Return Screen" />
    </PageWithChat>
  );
}

/**
 * Replaces both ways to return, including the one in a store. Its only action is to go back.
 */
function ExchangeErrorState() {
  const navigation = useNavigation();
  return (
    <>
      <EmptyDataState
        subtitle={'Sorry, there was an issue getting\nitems in this order'}
        title="Error"
      />
      <BottomBar>
        <GlobalButton onPress={() => navigation.goBack()} title="close" />
      </BottomBar>
    </>
  );
}

interface ReturnByMailProps {
  orderNumber: string;
  items: AvailableItemsToReturnModel;
}

function ReturnByMail({ orderNumber, items }: ReturnByMailProps) {
  const navigation = useNavigation();
  // Kept only while this component is mounted. If `WaysToReturn` switches to the loader or the
  // error, the selection is lost and starts empty again.
  const [products, setProducts] = useState<ReturnItem[]>([]);

  // Adds the item, or removes it if it was selected. Items are matched by `partNumber` and not by
  // identity, so a reloaded copy of an item still counts as the same one.
  function toggle(item: ReturnItem) {
    const others = products.filter(({ partNumber }) => partNumber !== item.partNumber);
    // A shorter list means that the item was selected. With A and B selected, pressing A leaves
    // [B], as 1 < 2; pressing C removes nothing, as 2 < 2 is false, so the result is [A, B, C].
    setProducts(others.length < products.length ? others : [...products, item]);
  }
  // Reached only with at least one product, because the button is disabled while the selection is
  // empty. Whole items are passed on, not just their part numbers, so the next screen needn't look
  // them up.
  function goOn() {
    beginReturnsAndExchangesEvent();
    navigation.navigate(ExchangesStackScreens.ITEM_DETAILS, { products, orderNumber });
  }
  return (
    <View style={styles.mail}>
      <SectionHeader title="Return by Mail" />
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        Select item(s) from your order.
      </Text>
      <ReturnItemsList items={items} onPress={toggle} selectedProducts={products} />
      <GlobalButton disabled={products.length === 0} onPress={goOn} title="Continue" />
    </View>
  );
}

/**
 * The gap between the blocks lets the page's background separate the white panels.
 */
const styles = StyleSheet.create({
  blocks: { gap: Spacing.X2 },
  mail: { gap: Spacing.X4, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  text: { ...BodyTextStyles.medium, textAlign: 'center' },
});
