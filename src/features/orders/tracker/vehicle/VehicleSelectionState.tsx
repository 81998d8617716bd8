import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { StatusTexts } from '../states/StatusTexts';
import type { TrackedOrder } from '../trackedOrder';
import { useVehicleChoice } from './useVehicleChoice';
import { VehicleFields } from './VehicleFields';

/** The shopper is on the way, in a car that nobody knows. */
export function VehicleSelectionState({ orderNumber }: TrackedOrder) {
  const vehicle = useVehicleChoice(orderNumber);
  return (
    <>
      <StatusTexts
        text="Tell us about your vehicle so we know how to find you."
        title="We are preparing your order for curbside delivery"
      />
      <VehicleFields vehicle={vehicle} />
      <GlobalButton
        disabled={vehicle.isPending}
        onPress={vehicle.save}
        renderIcon={buttonSpinner(vehicle.isPending)}
        title="Continue"
      />
    </>
  );
}
