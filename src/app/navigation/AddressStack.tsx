import { AddressStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const options = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const ROUTES: StackRoute[] = [
  {
    name: AddressStackScreens.ADD_ADDRESS_SCREEN,
    component: lazyScreen('AddAddressScreen'),
    belongsTo: 'author',
    options,
  },
  {
    name: AddressStackScreens.EDIT_ADDRESS_SCREEN,
    component: lazyScreen('EditAddressScreen'),
    belongsTo: 'author',
    options,
  },
];

/** Forms to add and edit addresses. */
export const AddressStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
