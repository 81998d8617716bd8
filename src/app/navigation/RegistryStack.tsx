import type { StackNavigationOptions } from '@react-navigation/stack';
import { RegistryStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { idIn } from './idIn';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const white: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.WHITE } };

const ROUTES: StackRoute[] = [
  {
    name: RegistryStackScreens.REGISTRY_LANDING,
    component: lazyScreen('RegistryLandingScreen'),
    belongsTo: 'shopper',
    options: white,
  },
  {
    name: RegistryStackScreens.CREATE_REGISTRY,
    component: lazyScreen('CreateRegistryScreen'),
    belongsTo: 'shopper',
    getId: idIn('registryType'),
  },
  {
    name: RegistryStackScreens.REGISTRY_SEARCH,
    component: lazyScreen('RegistrySearchScreen'),
    belongsTo: 'customer',
    options: white,
  },
  {
    name: RegistryStackScreens.REGISTRY_DETAILS,
    component: lazyScreen('RegistryDetailsScreen'),
    belongsTo: 'customer',
    getId: idIn('registryId'),
    options: white,
  },
  {
    name: RegistryStackScreens.REGISTRY_ADD_ADDRESS,
    component: lazyScreen('AddAddressScreen'),
    belongsTo: 'author',
  },
  {
    name: RegistryStackScreens.REGISTRY_EDIT_ADDRESS,
    component: lazyScreen('EditAddressScreen'),
    belongsTo: 'author',
  },
  {
    name: RegistryStackScreens.REGISTRY_EDIT_DETAILS,
    component: lazyScreen('RegistryEditDetailsScreen'),
    belongsTo: 'author',
    getId: idIn('registryId'),
  },
];

/** The shopper's own registries and wishlists, and those of others. */
export const RegistryStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
