import { createStackNavigator } from '@react-navigation/stack';
import { FeedbackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

/** What the shopper thinks of the app. */
export const FeedbackStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen
      component={later('FeedbackFormScreen')}
      name={FeedbackScreens.FEEDBACK_FORM}
      options={{ cardStyle: { backgroundColor: Colors.GRAY_100 } }}
    />
  </Stack.Navigator>
);
