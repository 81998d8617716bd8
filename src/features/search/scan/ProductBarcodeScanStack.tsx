/*
 * Groups the camera prompt and the scanner in a modal stack of their own. useOpenBarcodeScanner
 * names the screen to start with, depending on the permission; without a name, the prompt comes
 * first. The prompt hides the header because it draws its own close button.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { ProductBarcodeScanStackScreens } from '@/core/routes';
import { HeaderOptions } from '@/ui/headers/headerOptions';
import { ProductBarcodeCameraPromptScreen } from './ProductBarcodeCameraPromptScreen';
import { ProductBarcodeScanScreen } from './ProductBarcodeScanScreen';

const Stack = createStackNavigator();

export const ProductBarcodeScanStack = () => (
  <Stack.Navigator screenOptions={{ ...HeaderOptions, presentation: 'modal' }}>
    <Stack.Screen
      component={ProductBarcodeCameraPromptScreen}
      name={ProductBarcodeScanStackScreens.CAMERA_PROMPT}
      options={{ headerShown: false }}
    />
    <Stack.Screen
      component={ProductBarcodeScanScreen}
      name={ProductBarcodeScanStackScreens.SCAN_SCREEN}
    />
  </Stack.Navigator>
);
