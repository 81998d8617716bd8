import { createStackNavigator } from '@react-navigation/stack';
import { BarcodeScanStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

/** Takes gift cards into the wallet, one after the other. */
export const BarcodeScanStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'modal' }}>
    <Stack.Screen
      component={later('BarcodeScannerScreen')}
      name={BarcodeScanStackScreens.BARCODE_SCANNER}
    />
    <Stack.Screen
      component={later('BarcodeScanSuccessScreen')}
      name={BarcodeScanStackScreens.BARCODE_SCAN_SUCCESS}
    />
    <Stack.Screen
      component={later('BarcodeScanSummaryScreen')}
      name={BarcodeScanStackScreens.BARCODE_SCAN_SUMMARY}
      options={{ cardStyle: { backgroundColor: Colors.GRAY_100 } }}
    />
  </Stack.Navigator>
);
