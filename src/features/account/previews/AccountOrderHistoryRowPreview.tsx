import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, Text, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { getFormattedDate } from '@/core/format/dates';
import { ImageUtility } from '@/core/format/imageSize';
import { FormatUtility } from '@/core/format/money';
import { AccountStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { addToast } from '@/core/toasts/slice';
import { viewOrderDetailsEvent } from '@/features/orders/events';
import {
  selectIsPendingOrderId,
  selectOrderHistoryPreviewOrder,
} from '@/features/orders/history/selectors';
import type { OrderSummary } from '@/features/orders/models';
import { getOrder } from '@/features/orders/operations';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** The customer's last order. */
export function AccountOrderHistoryRowPreview() {
  const order = useAppSelector(selectOrderHistoryPreviewOrder);
  return order && <OrderPreview order={order} />;
}

function OrderPreview({ order }: { order: OrderSummary }) {
  const { number, email, dateOrdered, orderTotal, shipmentSummaries } = order;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const isPending = useParametricSelector(selectIsPendingOrderId, number);
  const [shipment] = shipmentSummaries;
  const picture = shipment?.products.find(({ imageUrl }) => imageUrl)?.imageUrl;

  const openOrder = whileOpen(() => {
    viewOrderDetailsEvent('online');
    navigation.navigate(AccountStackScreens.ORDER_DETAILS, { orderNumber: number, email, order });
  });
  const read = () =>
    dispatch(
      getOrder({
        payload: number,
        onSuccess: openOrder,
        onError: () => dispatch(addToast({ message: UIMessages.GENERIC_ERROR, icon: 'alert' })),
      }),
    );
  return (
    <Tappable accessibilityRole="button" disabled={isPending} onPress={read} style={styles.row}>
      <View style={styles.texts}>
        <Line label={`#${number}`} />
        <Line label="Status:" value={shipment?.status ?? ''} />
        <Line label="Ordered:" value={getFormattedDate(dateOrdered, 'MM/DD/YY')} />
        <Line value={FormatUtility.toCurrency(orderTotal)} />
      </View>
      <Image resizeMode="contain" source={ImageUtility.getImage(picture)} style={styles.picture} />
      {isPending ? (
        <LoadingIndicator />
      ) : (
        <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />
      )}
    </Tappable>
  );
}

const Line = ({ label, value = '' }: { label?: string; value?: string }) => (
  <Text maxFontSizeMultiplier={1.5} style={styles.text}>
    {label && <Text style={styles.bold}>{`${label} `}</Text>}
    {value}
  </Text>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    paddingVertical: Spacing.X3,
  },
  texts: { flex: 1 },
  text: BodyTextStyles.medium,
  bold: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  picture: { width: '28%', aspectRatio: 1 },
});
