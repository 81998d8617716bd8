import { MergeGiftCardsStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: MergeGiftCardsStackScreens.CARD_LIST,
    component: lazyScreen('MergeGiftCardsScreen'),
    belongsTo: 'customer',
    options: { cardStyle: { backgroundColor: Colors.GRAY_100 } },
  },
];

export const MergeGiftCardsStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'modal' }} />
);
