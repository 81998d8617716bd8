import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { Picture } from '@/platform/Picture';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import type { OrderType } from '../events';
import { OrderStatusText } from '../rows/OrderStatusText';
import { selectIsPendingOrderId } from './selectors';
import { nameProducts } from './shipments';
import { useOrderOpener } from './useOrderOpener';

interface OrderCardProps {
  type: OrderType;
  orderNumber: string;
  date: string;
  /** Shown beside the date. */
  reference?: string;
  /** The total of the whole order; empty if it isn't known. */
  total: string;
  title?: string;
  status?: string | null;
  /** The store of the pickup. */
  store?: string;
  productNames: string[];
  pictures: ImageSourcePropType[];
  /** Buttons below the order. */
  children?: ReactNode;
}

/** Summarizes a purchase, and opens its details when tapped. */
export function OrderCard({
  type,
  orderNumber,
  date,
  reference,
  total,
  title,
  status,
  store,
  productNames,
  pictures,
  children,
}: OrderCardProps) {
  const isPending = useParametricSelector(selectIsPendingOrderId, orderNumber);
  const openOrder = useOrderOpener(type);
  const products = nameProducts(productNames);
  return (
    <View>
      <View style={styles.head}>
        <Text maxFontSizeMultiplier={1.5} style={styles.bold}>
          {date}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.reference}>
          {[reference, total].filter(Boolean).join(' · ')}
        </Text>
      </View>
      <View style={styles.card}>
        <Tappable
          accessibilityLabel={`order number ${orderNumber}`}
          accessibilityRole="button"
          aria-valuetext={[title, status, products].filter(Boolean).join(', ')}
          disabled={isPending}
          onPress={() => openOrder(orderNumber)}
          style={styles.row}
        >
          <View style={styles.body}>
            <View style={styles.titles}>
              {title ? (
                <Text maxFontSizeMultiplier={1.5} style={styles.bold}>
                  {title}
                </Text>
              ) : null}
              <OrderStatusText status={status} />
            </View>
            {store ? (
              <View style={styles.store}>
                <Icons.MapPin color={Colors.GRAY_700} size={18} />
                <Text maxFontSizeMultiplier={1.5} style={styles.text}>
                  {store}
                </Text>
              </View>
            ) : null}
            {products ? (
              <Text maxFontSizeMultiplier={1.5} numberOfLines={2} style={styles.text}>
                {products}
              </Text>
            ) : null}
            {pictures.length > 0 && (
              <View style={styles.pictures}>
                {pictures.map((picture, place) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may appear twice
                  <Picture key={place} source={picture} style={styles.picture} />
                ))}
              </View>
            )}
          </View>
          {isPending ? (
            <LoadingIndicator />
          ) : (
            <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />
          )}
        </Tappable>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
  },
  bold: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  reference: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
  card: { gap: Spacing.X3, padding: Spacing.GUTTER, backgroundColor: Colors.WHITE },
  row: { flexDirection: 'row', alignItems: 'center' },
  body: { flex: 1, gap: Spacing.X3 },
  titles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Spacing.X2,
    paddingRight: Spacing.X3,
  },
  store: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  text: { ...BodyTextStyles.medium, flexShrink: 1 },
  pictures: { flexDirection: 'row', gap: Spacing.X2 },
  picture: { width: '28.5%', aspectRatio: 1 },
});
