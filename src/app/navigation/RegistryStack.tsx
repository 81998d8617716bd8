import type { StackNavigationOptions } from '@react-navigation/stack';
import { RegistryStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { idIn } from './idIn';
import { later } from './later';
import { PageStack, type StackRoute } from './pages';

const white: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.WHITE } };

const ROUTES: StackRoute[] = [
  {
    name: RegistryStackScreens.REGISTRY_LANDING,
    component: later('RegistryLandingScreen'),
    belongsTo: 'shopper',
    options: white,
  },
  {
    name: RegistryStackScreens.CREATE_REGISTRY,
    component: later('CreateRegistryScreen'),
    belongsTo: 'shopper',
    getId: idIn('registryType'),
  },
  {
    name: RegistryStackScreens.REGISTRY_SEARCH,
    component: later('RegistrySearchScreen'),
    belongsTo: 'customer',
    options: white,
  },
  {
    name: RegistryStackScreens.REGISTRY_DETAILS,
    component: later('RegistryDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('registryId'),
    options: white,
  },
  {
    name: RegistryStackScreens.REGISTRY_ADD_ADDRESS,
    component: later('AddAddressScreen'),
    belongsTo: 'customer',
  },
  {
    name: RegistryStackScreens.REGISTRY_EDIT_ADDRESS,
    component: later('EditAddressScreen'),
    belongsTo: 'customer',
  },
  {
    name: RegistryStackScreens.REGISTRY_EDIT_DETAILS,
    component: later('RegistryEditDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('registryId'),
  },
];

/** The shopper's own registries and wishlists, and those of others. */
export const RegistryStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
