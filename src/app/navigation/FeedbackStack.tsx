import { FeedbackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const ROUTES: StackRoute[] = [
  {
    name: FeedbackScreens.FEEDBACK_FORM,
    component: lazyScreen('FeedbackFormScreen'),
    belongsTo: 'shopper',
    options: { cardStyle: { backgroundColor: Colors.GRAY_100 } },
  },
];

/** Feedback about the app. */
export const FeedbackStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
