/*
 * Builds a sentence with a bold order number and a phone link in it, and leaves the layout to
 * StatusTexts.
 */
import { Text } from 'react-native';
import { selectCustomerServicePhoneNumber } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { callPhone } from '@/ui/text/callPhone';
import { OrderTrackerStyles } from '../OrderTrackerStyles';
import type { TrackedOrder } from '../trackedOrder';
import { StatusTexts } from './StatusTexts';

/** Asks the shopper to call, because a product isn't available at the store. */
export function StatusOutOfStock({ orderNumber }: TrackedOrder) {
  const phoneNumber = useAppSelector(selectCustomerServicePhoneNumber);
  // The text is an array, so StatusTexts renders it as it stands instead of treating its line
  // breaks. The elements in it need keys, the plain strings don't. The no-break space before the
  // phone number keeps it from being separated from the word "at".
  return (
    <StatusTexts
      text={[
        'One or more of the item(s) on your order ',
        <Text key="order" style={OrderTrackerStyles.bold}>
          {`#${orderNumber}`}
        </Text>,
        ', is out of stock at your local QUORVEL. Please give us a call at\u00a0',
        <Text
          accessibilityRole="link"
          key="phone"
          onPress={() => callPhone(phoneNumber)}
          style={OrderTrackerStyles.link}
        >
          {phoneNumber}
        </Text>,
        ' within 24 hours, and we can get this fulfilled for you.',
      ]}
      title="Out of stock"
    />
  );
}
