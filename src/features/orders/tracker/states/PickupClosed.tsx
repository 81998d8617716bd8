/*
 * Takes the place of the next step while the store is closed, and shows the opening hours it was
 * given as text.
 */
import { Text } from 'react-native';
import { OrderTrackerStyles } from '../OrderTrackerStyles';
import type { TrackedOrder } from '../trackedOrder';

export const PickupClosed = ({ storeHours }: TrackedOrder) => (
  <>
    <Text maxFontSizeMultiplier={1.5} style={OrderTrackerStyles.bold}>
      Store Hours:
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={OrderTrackerStyles.text}>
      {storeHours}
    </Text>
  </>
);
