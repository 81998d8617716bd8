import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

type Params = { scannedInput?: string } | undefined;

/**
 * Hands over the number that the product scanner has read, also to a form that is open already. It
 * is taken out of the routes, which would keep it when the customer has left.
 */
export function useScannedInput(onScanned: (number: string) => void): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { scannedInput } = useRoute<RouteProp<Record<string, Params>>>().params ?? {};
  const take = useEffectEvent(onScanned);
  useEffect(() => {
    if (!scannedInput) return;
    take(scannedInput);
    navigation.setParams({ scannedInput: undefined });
    for (let around = navigation.getParent(); around; around = around.getParent()) {
      around.setParams({ screen: undefined, params: undefined });
    }
  }, [navigation, scannedInput]);
}
