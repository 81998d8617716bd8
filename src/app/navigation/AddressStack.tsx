import { createStackNavigator } from '@react-navigation/stack';
import { AddressStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

const options = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

/** The forms of the customer's address book. */
export const AddressStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen
      component={later('AddAddressScreen')}
      name={AddressStackScreens.ADD_ADDRESS_SCREEN}
      options={options}
    />
    <Stack.Screen
      component={later('EditAddressScreen')}
      name={AddressStackScreens.EDIT_ADDRESS_SCREEN}
      options={options}
    />
  </Stack.Navigator>
);
