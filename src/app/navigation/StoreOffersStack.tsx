import { useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { EditGiftCardStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

/** Changes the gift card on a line of the cart, its `productDetails`. Nothing leads here yet. */
export function StoreOffersStack() {
  const { params } = useRoute();
  return (
    <Stack.Navigator screenOptions={{ presentation: 'card' }}>
      <Stack.Screen
        component={later('EditGiftCardScreen')}
        initialParams={params}
        name={EditGiftCardStackScreens.EDIT_GIFT_CARD}
        options={{ cardStyle: { backgroundColor: Colors.GRAY_100 }, gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
