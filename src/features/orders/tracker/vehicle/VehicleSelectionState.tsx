import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import type { TrackedOrder } from '../trackedOrder';
import { SaveVehicleButton } from './SaveVehicleButton';
import { useVehicleChoice } from './useVehicleChoice';
import { VehicleFields } from './VehicleFields';
import { VehicleTexts } from './VehicleTexts';

/** Asks about the car while the shopper is already on the way. */
export function VehicleSelectionState({ orderNumber }: TrackedOrder) {
  const vehicle = useVehicleChoice(orderNumber);
  return (
    <>
      <VehicleTexts
        text="Tell us about your vehicle so we know how to find you."
        title="We are preparing your order for curbside delivery"
      />
      <View style={styles.fields}>
        <VehicleFields vehicle={vehicle} />
      </View>
      <SaveVehicleButton vehicle={vehicle} />
    </>
  );
}

// Let the rows of cars and colors scroll from edge to edge.
const styles = StyleSheet.create({ fields: { marginHorizontal: -Spacing.GUTTER_TEXT } });
