/*
 * Saves the chosen car on a press, and is disabled with a spinner while `isPending` is set.
 */
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import type { VehicleChoice } from './useVehicleChoice';

interface SaveVehicleButtonProps {
  vehicle: VehicleChoice;
  onSaved?: () => void;
}

export function SaveVehicleButton({ vehicle, onSaved }: SaveVehicleButtonProps) {
  const { isPending, save } = vehicle;
  return (
    <GlobalButton
      disabled={isPending}
      onPress={async () => {
        // `onSaved` runs only if `save` gives a truthy result, so a failed save leaves the shopper
        // where they are.
        if (await save()) onSaved?.();
      }}
      renderIcon={buttonSpinner(isPending)}
      title="Continue"
    />
  );
}
