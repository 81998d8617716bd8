/*
 * Gives the store finder a stack navigator with a single screen; the navigator's header is off
 * because the screen draws its own close button.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { FindAStoreStackScreens } from '@/core/routes';
import { FindAStoreScreen } from './FindAStoreScreen';

const Stack = createStackNavigator();

export function FindAStoreStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen component={FindAStoreScreen} name={FindAStoreStackScreens.FIND_A_STORE} />
    </Stack.Navigator>
  );
}
