import { createStackNavigator } from '@react-navigation/stack';
import { SavedListScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

/** The shopper's lists. Each opens over the tabs. */
export const SavedListStack = () => (
  <Stack.Navigator>
    <Stack.Screen
      component={later('SavedListScreen')}
      name={SavedListScreens.SAVED_LIST_LANDING}
      options={{ cardStyle: { backgroundColor: Colors.GRAY_100 } }}
    />
  </Stack.Navigator>
);
