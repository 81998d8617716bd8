/*
 * Shows a status text in a color and with an icon that are looked up by the text itself. A handful
 * of shared looks cover the known statuses, and other statuses still appear, just without an icon.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { own } from '@/core/records/own';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { FAILED, OrderStatus } from '../status';

interface Look {
  color: string;
  icon: ReactNode;
}

const { BRAND_PRIMARY, GREEN } = Colors;
/**
 * The icon elements are created once, when the module loads, and reused by each row. Each look
 * repeats its color in the icon so that text and icon match.
 */
const done: Look = { color: GREEN, icon: <Icons.Check color={GREEN} size={18} /> };
const begun: Look = { color: BRAND_PRIMARY, icon: <Icons.Check color={BRAND_PRIMARY} size={18} /> };
const sent: Look = { color: GREEN, icon: <Icons.Truck color={GREEN} size={18} /> };
const waiting: Look = {
  color: BRAND_PRIMARY,
  icon: <Icons.Clock color={BRAND_PRIMARY} size={18} />,
};
const over: Look = {
  color: BRAND_PRIMARY,
  icon: <Icons.CircleClose color={BRAND_PRIMARY} size={18} />,
};

/**
 * The keys are the display texts, such as "Shipped", not the constant names. Both spellings of a
 * cancelled order need an entry.
 */
const LOOKS: Record<string, Look> = {
  [OrderStatus.READY_FOR_PICKUP]: done,
  [OrderStatus.PICKED_UP]: done,
  [OrderStatus.DELIVERED]: done,
  [OrderStatus.ORDERED]: begun,
  [OrderStatus.PURCHASED]: begun,
  [OrderStatus.SHIPPED]: sent,
  [OrderStatus.PROCESSING]: waiting,
  [OrderStatus.AWAITING_CARRIER_PICKUP]: waiting,
  [OrderStatus.PREPARING_TO_SHIP]: waiting,
  [OrderStatus.CANCELLED]: over,
  [OrderStatus.CANCELED]: over,
  [FAILED]: over,
};

/** The status of a purchase, with a matching color and icon. */
export function OrderStatusText({ status }: { status?: string | null }) {
  if (!status) return null;
  // "In Transit" has no entry, for example, so it gets the brand color and no icon.
  const { color, icon } = own(LOOKS, status) ?? { color: BRAND_PRIMARY, icon: null };
  return (
    <View style={styles.row}>
      {icon}
      <Text maxFontSizeMultiplier={1.5} style={[styles.text, { color }]}>
        {status}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  text: { ...HeadingTextStyles.title4, flexShrink: 1 },
});
