import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { AuthStackScreens } from '@/core/routes';
import { Colors } from '@/ui/theme/colors';
import { later } from './later';

const Stack = createStackNavigator();

const white: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.WHITE } };
const gray: StackNavigationOptions = { cardStyle: { backgroundColor: Colors.GRAY_100 } };

/** The ways into an account, over whatever asked for it. */
export const AuthStack = () => (
  <Stack.Navigator screenOptions={{ presentation: 'card' }}>
    <Stack.Screen component={later('AuthSignInScreen')} name={AuthStackScreens.SIGN_IN} />
    <Stack.Screen component={later('SignInEmailScreen')} name={AuthStackScreens.SIGN_IN_EMAIL} />
    <Stack.Screen
      component={later('AuthSignUpEmailScreen')}
      name={AuthStackScreens.SIGN_UP_EMAIL}
      options={gray}
    />
    <Stack.Screen
      component={later('AuthMergeAccountsScreen')}
      name={AuthStackScreens.MERGE_ACCOUNTS}
      options={white}
    />
    <Stack.Screen component={later('AuthWalletScreen')} name={AuthStackScreens.WALLET_AUTH} />
  </Stack.Navigator>
);
