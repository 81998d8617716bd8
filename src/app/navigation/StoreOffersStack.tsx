import { EditGiftCardStackScreens } from '@/core/routes';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

/**
 * Changes a gift card in the cart, which is passed as `productDetails`. No screen opens this stack
 * yet.
 */
export function StoreOffersStack() {
  const params = useParams<typeof EditGiftCardStackScreens.EDIT_GIFT_CARD>();
  const routes: StackRoute[] = [
    {
      name: EditGiftCardStackScreens.EDIT_GIFT_CARD,
      component: lazyScreen('EditGiftCardScreen'),
      belongsTo: 'shopper',
      initialParams: params,
      options: { cardStyle: { backgroundColor: Colors.GRAY_100 }, gestureEnabled: false },
    },
  ];
  return <PageStack routes={routes} screenOptions={{ presentation: 'card' }} />;
}
