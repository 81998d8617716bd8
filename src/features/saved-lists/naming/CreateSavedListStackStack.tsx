/*
 * Gives the screen that names a list a stack navigator of its own, with the shared header options
 * and a white card. It has a single route, so going back from that screen leaves the whole stack.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { CreateSavedListStackScreens } from '@/core/routes';
import { HeaderOptions } from '@/ui/headers/headerOptions';
import { Colors } from '@/ui/theme/colors';
import { CreateSavedListScreen } from './CreateSavedListScreen';

const Stack = createStackNavigator();

export const CreateSavedListStackStack = () => (
  <Stack.Navigator screenOptions={{ ...HeaderOptions, presentation: 'card' }}>
    <Stack.Screen
      component={CreateSavedListScreen}
      name={CreateSavedListStackScreens.CREATE_SAVED_LIST_SCREEN}
      options={{ cardStyle: { backgroundColor: Colors.WHITE } }}
    />
  </Stack.Navigator>
);
