/*
 * Moves a scanned card number from the route params into component state, so that the two success
 * screens can go on showing it after it has left the navigation state.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { BarcodeScanStackScreens, CheckoutStackScreens } from '@/core/routes';
import { useParams } from '@/ui/screens/useParams';

declare module '@/core/routeParams' {
  interface RouteParams {
    [BarcodeScanStackScreens.BARCODE_SCAN_SUCCESS]: { scannedNumber?: string };
    [CheckoutStackScreens.SCAN_SUCCESS_SCREEN]: { scannedNumber?: string };
  }
}

/** The scanned card number. It is kept in the component and removed from the navigation state. */
export function useScannedNumber(): string | undefined {
  const navigation = useNavigation();
  const { scannedNumber } = useParams<
    | typeof BarcodeScanStackScreens.BARCODE_SCAN_SUCCESS
    | typeof CheckoutStackScreens.SCAN_SUCCESS_SCREEN
  >();
  // useState takes its argument only on the first render, so the number stays when the effect
  // below sets the param to undefined.
  const [number] = useState(scannedNumber);
  useEffect(() => navigation.setParams({ scannedNumber: undefined }), [navigation]);
  return number;
}
