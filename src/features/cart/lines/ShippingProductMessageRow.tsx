/*
 * Turns a cart line into a short list of notes with icons. Each function from lineMessages returns
 * a text or undefined, and just the texts are drawn. The array sets the order on the screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { selectPickupStore } from '@/features/stores/selectors';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectCartItem } from '../selectors';
import {
  deliveryMessage,
  dropShipMessage,
  giftCardMessage,
  pickupMessage,
  quantityLockMessage,
  registryMessage,
} from './lineMessages';

/** Notes about a line, such as its delivery date, pickup store or vendor. */
export function ShippingProductMessageRow({ id }: { id: string }) {
  const line = useParametricSelector(selectCartItem, id);
  // Runs before the check for a missing line, because hooks can't follow an early return. Until
  // the store is known its name is undefined, and the pickup note is left out.
  const store = useParametricSelector(selectPickupStore, line?.pickUpFromStoreId);
  if (!line) return null;
  const messages = [
    { Icon: Icons.Info, text: quantityLockMessage(line) },
    { Icon: Icons.MapPin, text: pickupMessage(line, store?.name) },
    { Icon: Icons.Truck, text: deliveryMessage(line) },
    { Icon: Icons.Truck, text: dropShipMessage(line) },
    { Icon: Icons.Truck, text: giftCardMessage(line) },
    { Icon: Icons.GiftBox, text: registryMessage(line) },
  ];
  // The text also serves as the key, so two notes of one line must not have the same wording.
  return messages
    .filter(({ text }) => text)
    .map(({ Icon, text }) => (
      <View key={text} style={styles.message}>
        <Icon color={Colors.GRAY_700} size={20} />
        <Text style={styles.text}>{text}</Text>
      </View>
    ));
}

const styles = StyleSheet.create({
  message: { flexDirection: 'row', gap: Spacing.X2 },
  text: {
    ...BodyTextStyles.small,
    flex: 1,
    color: Colors.GRAY_700,
    fontStyle: 'italic',
  },
});
