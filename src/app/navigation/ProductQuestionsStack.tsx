import { createStackNavigator } from '@react-navigation/stack';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';
import { NotBuiltScreen } from './notBuilt';

const Stack = createStackNavigator();

const gray = { cardStyle: { backgroundColor: Colors.GRAY_100 } };
const white = { cardStyle: { backgroundColor: Colors.WHITE } };

/** What shoppers ask about a product, and answer. */
export const ProductQuestionsStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen
      component={later('ProductQuestionsScreen')}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTIONS_LANDING}
      options={gray}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTIONS_SEARCH}
      options={gray}
    />
    <Stack.Screen
      component={later('ProductQuestionAnswerScreen')}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTION_ANSWER}
      options={gray}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTION_INPUT}
      options={white}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTION_CONTACT_INFO}
      options={white}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTION_SUBMIT_QUESTION}
      options={white}
    />
  </Stack.Navigator>
);
