import { createStackNavigator } from '@react-navigation/stack';
import { EditGiftCardStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

/** Changes a gift card in the cart. Nothing leads here yet. */
export const StoreOffersStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen
      component={later('EditGiftCardScreen')}
      name={EditGiftCardStackScreens.EDIT_GIFT_CARD}
      options={{ cardStyle: { backgroundColor: Colors.GRAY_100 }, gestureEnabled: false }}
    />
  </Stack.Navigator>
);
