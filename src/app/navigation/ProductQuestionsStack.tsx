import type { StackNavigationOptions } from '@react-navigation/stack';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { lazyScreen } from './lazyScreen';
import { PageStack, type StackRoute } from './pages';

const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };
const white: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.WHITE } };

const ROUTES: StackRoute[] = [
  {
    name: ProductQuestionsStackScreens.PRODUCT_QUESTIONS_LANDING,
    component: lazyScreen('ProductQuestionsScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: ProductQuestionsStackScreens.PRODUCT_QUESTIONS_SEARCH,
    component: lazyScreen('ProductQuestionsSearchScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: ProductQuestionsStackScreens.PRODUCT_QUESTION_ANSWER,
    component: lazyScreen('ProductQuestionAnswerScreen'),
    belongsTo: 'shopper',
    options: gray,
  },
  {
    name: ProductQuestionsStackScreens.PRODUCT_QUESTION_INPUT,
    component: lazyScreen('ProductQuestionInputScreen'),
    belongsTo: 'shopper',
    options: white,
  },
  {
    name: ProductQuestionsStackScreens.PRODUCT_QUESTION_CONTACT_INFO,
    component: lazyScreen('ProductQuestionContactInfoScreen'),
    belongsTo: 'author',
    options: white,
  },
  {
    name: ProductQuestionsStackScreens.PRODUCT_QUESTION_SUBMIT_QUESTION,
    component: lazyScreen('ProductQuestionSubmitQuestionScreen'),
    belongsTo: 'shopper',
    options: white,
  },
];

/** Questions about a product and their answers. Only customers can write them. */
export const ProductQuestionsStack = () => (
  <PageStack routes={ROUTES} screenOptions={{ presentation: 'card' }} />
);
