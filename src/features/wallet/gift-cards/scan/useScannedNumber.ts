import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useState } from 'react';

type Params = { scannedNumber?: string } | undefined;

/** The card that the camera has read. The screen keeps its number, and the route doesn't. */
export function useScannedNumber(): string | undefined {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<Record<string, Params>>>();
  const [number] = useState(params?.scannedNumber);
  useEffect(() => navigation.setParams({ scannedNumber: undefined }), [navigation]);
  return number;
}
