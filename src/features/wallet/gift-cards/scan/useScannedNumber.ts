import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';

type Params = { scannedNumber?: string } | undefined;

/** The scanned card number. It is kept in the component and removed from the navigation state. */
export function useScannedNumber(): string | undefined {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<Record<string, Params>>>();
  const [number] = useState(params?.scannedNumber);
  useEffect(() => navigation.setParams({ scannedNumber: undefined }), [navigation]);
  return number;
}
