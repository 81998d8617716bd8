import { Text } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { selectStoreHoursByIdString } from '@/features/stores/hours/selectors';
import { OrderTrackerStyles } from '../OrderTrackerStyles';
import type { TrackedOrder } from '../trackedOrder';

/** Nobody is there to hand anything over. */
export const PickupClosed = ({ storeId }: TrackedOrder) => (
  <>
    <Text maxFontSizeMultiplier={1.5} style={OrderTrackerStyles.bold}>
      Store Hours:
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={OrderTrackerStyles.text}>
      {useParametricSelector(selectStoreHoursByIdString, storeId)}
    </Text>
  </>
);
