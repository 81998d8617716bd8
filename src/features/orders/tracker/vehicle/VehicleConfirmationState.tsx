import { useState } from 'react';
import type { TrackedOrder } from '../trackedOrder';
import { CheckInButton } from './CheckInButton';
import { OnTheWayCurbsideState } from './OnTheWayCurbsideState';
import { VehicleTexts } from './VehicleTexts';

/** Shown on the way. When the shopper has arrived, it asks for the parking spot. */
export function VehicleConfirmationState({ orderNumber }: TrackedOrder) {
  const [hasArrived, setHasArrived] = useState(false);
  if (hasArrived) return <OnTheWayCurbsideState orderNumber={orderNumber} />;
  return (
    <>
      <VehicleTexts
        text="Park in one of the designated spots and let us know when you arrive."
        title="We are preparing your order for curbside delivery"
      />
      <CheckInButton onPress={() => setHasArrived(true)} title="I'm Here" />
    </>
  );
}
