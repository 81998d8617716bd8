/*
 * Takes the shopper through two steps of the curbside check-in: a button to say that they have
 * arrived, then the form for the parking spot.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Step } from '@/ui/screens/Step';
import { Spacing } from '@/ui/theme/spacing';
import type { TrackedOrder } from '../trackedOrder';
import { CheckInButton } from './CheckInButton';
import { OnTheWayCurbsideState } from './OnTheWayCurbsideState';
import { VehicleTexts } from './VehicleTexts';

/** Shown on the way. When the shopper has arrived, it asks for the parking spot. */
export function VehicleConfirmationState({ orderNumber }: TrackedOrder) {
  const [hasArrived, setHasArrived] = useState(false);
  return (
    <Step step={Number(hasArrived)} style={styles.step}>
      {hasArrived ? (
        <OnTheWayCurbsideState orderNumber={orderNumber} />
      ) : (
        <>
          <VehicleTexts
            text="Park in one of the designated spots and let us know when you arrive."
            title="We are preparing your order for curbside delivery"
          />
          <CheckInButton onPress={() => setHasArrived(true)} title="I'm Here" />
        </>
      )}
    </Step>
  );
}

const styles = StyleSheet.create({ step: { gap: Spacing.X4 } });
