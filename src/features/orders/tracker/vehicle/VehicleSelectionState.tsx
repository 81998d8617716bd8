import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import type { TrackedOrder } from '../trackedOrder';
import { SaveVehicleButton } from './SaveVehicleButton';
import { useVehicleChoice } from './useVehicleChoice';
import { VehicleFields } from './VehicleFields';
import { VehicleTexts } from './VehicleTexts';

/** The shopper is on the way, in a car that the store has not heard of. */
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

// The cars pass by from edge to edge.
const styles = StyleSheet.create({ fields: { marginHorizontal: -Spacing.GUTTER_TEXT } });
