import { createStackNavigator } from '@react-navigation/stack';
import { RegistryStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { idIn } from './idIn';
import { later } from './later';
import { usePersonalKey } from './usePersonalKey';

const Stack = createStackNavigator();

const white = { cardStyle: { backgroundColor: Colors.WHITE } };

/** Registries and wishlists: the shopper's own, and those of others to buy from. */
export function RegistryStack() {
  const personalKey = usePersonalKey();
  return (
    <Stack.Navigator screenOptions={{ presentation: 'card' }}>
      <Stack.Screen
        component={later('RegistryLandingScreen')}
        name={RegistryStackScreens.REGISTRY_LANDING}
        options={white}
      />
      <Stack.Screen
        component={later('CreateRegistryScreen')}
        getId={idIn('registryType')}
        name={RegistryStackScreens.CREATE_REGISTRY}
      />
      <Stack.Group navigationKey={personalKey}>
        <Stack.Screen
          component={later('RegistrySearchScreen')}
          name={RegistryStackScreens.REGISTRY_SEARCH}
          options={white}
        />
        <Stack.Screen
          component={later('RegistryDetailsScreen')}
          getId={idIn('registryId')}
          name={RegistryStackScreens.REGISTRY_DETAILS}
          options={white}
        />
        <Stack.Screen
          component={later('AddAddressScreen')}
          name={RegistryStackScreens.REGISTRY_ADD_ADDRESS}
        />
        <Stack.Screen
          component={later('EditAddressScreen')}
          name={RegistryStackScreens.REGISTRY_EDIT_ADDRESS}
        />
        <Stack.Screen
          component={later('RegistryEditDetailsScreen')}
          getId={idIn('registryId')}
          name={RegistryStackScreens.REGISTRY_EDIT_DETAILS}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
