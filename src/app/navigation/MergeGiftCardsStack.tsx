import { createStackNavigator } from '@react-navigation/stack';
import { MergeGiftCardsStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

export const MergeGiftCardsStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'modal' }}>
    <Stack.Screen
      component={later('MergeGiftCardsScreen')}
      name={MergeGiftCardsStackScreens.CARD_LIST}
      options={{ cardStyle: { backgroundColor: Colors.GRAY_100 } }}
    />
  </Stack.Navigator>
);
