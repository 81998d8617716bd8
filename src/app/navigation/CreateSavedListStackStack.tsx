import { CreateSavedListStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: CreateSavedListStackScreens.CREATE_SAVED_LIST_SCREEN,
    component: lazyScreen('CreateSavedListScreen'),
    belongsTo: 'author',
    options: { cardStyle: { backgroundColor: Colors.WHITE } },
  },
];

/** The form to name a new or existing list. */
export const CreateSavedListStackStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
