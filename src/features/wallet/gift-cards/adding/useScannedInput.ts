import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { AccountStackScreens } from '@/core/routes';
import { useParams } from '@/ui/screens/useParams';

declare module '@/core/routeParams' {
  interface RouteParams {
    [AccountStackScreens.ADD_GIFTCARD]: { scannedInput?: string };
  }
}

/**
 * Passes a number from the product scanner to the form, even if the form was already open. Then
 * removes the number from the navigation state, which would otherwise keep it after the customer
 * has signed out.
 */
export function useScannedInput(onScanned: (number: string) => void): void {
  const navigation = useNavigation();
  const { scannedInput } = useParams<typeof AccountStackScreens.ADD_GIFTCARD>();
  const handleScanned = useEffectEvent(onScanned);
  useEffect(() => {
    if (!scannedInput) return;
    handleScanned(scannedInput);
    navigation.setParams({ scannedInput: undefined });
    for (let around = navigation.getParent(); around; around = around.getParent()) {
      around.setParams({ screen: undefined, params: undefined });
    }
  }, [navigation, scannedInput]);
}
