import { createStackNavigator } from '@react-navigation/stack';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';
import { usePersonalKey } from './usePersonalKey';

const Stack = createStackNavigator();

const gray = { cardStyle: { backgroundColor: Colors.GRAY_100 } };
const white = { cardStyle: { backgroundColor: Colors.WHITE } };

/** What shoppers ask about a product, and answer. Only customers write. */
export function ProductQuestionsStack() {
  const personalKey = usePersonalKey();
  return (
    <Stack.Navigator screenOptions={{ presentation: 'card' }}>
      <Stack.Screen
        component={later('ProductQuestionsScreen')}
        name={ProductQuestionsStackScreens.PRODUCT_QUESTIONS_LANDING}
        options={gray}
      />
      <Stack.Screen
        component={later('ProductQuestionsSearchScreen')}
        name={ProductQuestionsStackScreens.PRODUCT_QUESTIONS_SEARCH}
        options={gray}
      />
      <Stack.Screen
        component={later('ProductQuestionAnswerScreen')}
        name={ProductQuestionsStackScreens.PRODUCT_QUESTION_ANSWER}
        options={gray}
      />
      <Stack.Group navigationKey={personalKey} screenOptions={white}>
        <Stack.Screen
          component={later('ProductQuestionInputScreen')}
          name={ProductQuestionsStackScreens.PRODUCT_QUESTION_INPUT}
        />
        <Stack.Screen
          component={later('ProductQuestionContactInfoScreen')}
          name={ProductQuestionsStackScreens.PRODUCT_QUESTION_CONTACT_INFO}
        />
        <Stack.Screen
          component={later('ProductQuestionSubmitQuestionScreen')}
          name={ProductQuestionsStackScreens.PRODUCT_QUESTION_SUBMIT_QUESTION}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
