import { useState } from 'react';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { StatusTexts } from '../states/StatusTexts';
import type { TrackedOrder } from '../trackedOrder';
import { OnTheWayCurbsideState } from './OnTheWayCurbsideState';

/** The shopper is on the way; who is there says where the car stands. */
export function VehicleConfirmationState({ orderNumber }: TrackedOrder) {
  const [hasArrived, setHasArrived] = useState(false);
  if (hasArrived) return <OnTheWayCurbsideState orderNumber={orderNumber} />;
  return (
    <>
      <StatusTexts
        text="Park in one of the designated spots and let us know when you arrive."
        title="We are preparing your order for curbside delivery"
      />
      <GlobalButton onPress={() => setHasArrived(true)} title="I'm Here" />
    </>
  );
}
