import { createStackNavigator } from '@react-navigation/stack';
import { ExchangesStackScreens } from '@/core/routes';
import { CarouselScreenOptions } from '@/features/product-page/gallery/CarouselScreenOptions';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

const gray = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

/** Brings something back without leaving the app. Nothing leads here yet: returns begin on the web site. */
export const ExchangesStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen
      component={later('ExchangesItemListScreen')}
      name={ExchangesStackScreens.ITEM_LIST}
      options={gray}
    />
    <Stack.Screen
      component={later('ExchangesItemDetailsScreen')}
      name={ExchangesStackScreens.ITEM_DETAILS}
    />
    <Stack.Screen
      component={later('ExchangesConfirmationScreen')}
      name={ExchangesStackScreens.CONFIRMATION}
      options={{ gestureEnabled: false }}
    />
    <Stack.Screen
      component={later('ReturnPolicyScreen')}
      name={ExchangesStackScreens.RETURN_POLICY}
      options={gray}
    />
    <Stack.Screen
      component={later('CarouselScreen')}
      name={ExchangesStackScreens.PRODUCT_CAROUSEL}
      options={CarouselScreenOptions}
    />
    <Stack.Screen
      component={later('ProductDetailsScreen')}
      name={ExchangesStackScreens.PRODUCT_DETAILS}
    />
  </Stack.Navigator>
);
