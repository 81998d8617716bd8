import { createStackNavigator } from '@react-navigation/stack';
import { VideoStackScreens } from '@/core/routes';
import { VideoScreen } from './VideoScreen';

const Stack = createStackNavigator();

export const VideoStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={VideoScreen} name={VideoStackScreens.VIDEO} />
  </Stack.Navigator>
);
