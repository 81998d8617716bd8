import { createStackNavigator } from '@react-navigation/stack';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { NotBuiltScreen } from './notBuilt';

const Stack = createStackNavigator();

/** What shoppers ask about a product, and answer. */
export const ProductQuestionsStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTIONS_LANDING}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTIONS_SEARCH}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTION_ANSWER}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTION_INPUT}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTION_CONTACT_INFO}
    />
    <Stack.Screen
      component={NotBuiltScreen}
      name={ProductQuestionsStackScreens.PRODUCT_QUESTION_SUBMIT_QUESTION}
    />
  </Stack.Navigator>
);
