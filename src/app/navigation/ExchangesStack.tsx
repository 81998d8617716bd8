import type { StackNavigationOptions } from '@react-navigation/stack';
import { ExchangesStackScreens } from '@/core/routes';
import { CarouselScreenOptions } from '@/features/product-page/gallery/CarouselScreenOptions';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

const ROUTES: StackRoute[] = [
  {
    name: ExchangesStackScreens.ITEM_LIST,
    component: lazyScreen('ExchangesItemListScreen'),
    belongsTo: 'customer',
    options: gray,
  },
  {
    name: ExchangesStackScreens.ITEM_DETAILS,
    component: lazyScreen('ExchangesItemDetailsScreen'),
    belongsTo: 'customer',
  },
  {
    name: ExchangesStackScreens.CONFIRMATION,
    component: lazyScreen('ExchangesConfirmationScreen'),
    belongsTo: 'customer',
    options: { gestureEnabled: false },
  },
  {
    name: ExchangesStackScreens.RETURN_POLICY,
    component: lazyScreen('ReturnPolicyScreen'),
    belongsTo: 'customer',
    options: gray,
  },
  {
    name: ExchangesStackScreens.PRODUCT_CAROUSEL,
    component: lazyScreen('CarouselScreen'),
    belongsTo: 'customer',
    options: CarouselScreenOptions,
  },
  {
    name: ExchangesStackScreens.PRODUCT_DETAILS,
    component: lazyScreen('ProductDetailsScreen'),
    belongsTo: 'customer',
  },
];

/**
 * Returns items of an order. No screen opens this stack yet, because returns begin on the web site.
 */
export const ExchangesStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
