import { SavedListScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: SavedListScreens.SAVED_LIST_LANDING,
    component: lazyScreen('SavedListScreen'),
    belongsTo: 'shopper',
    options: { cardStyle: { backgroundColor: Colors.GRAY_100 } },
  },
];

/** The overview of saved lists. A single list opens above the tabs. */
export const SavedListStack = () => <PageStack routes={ROUTES} />;
