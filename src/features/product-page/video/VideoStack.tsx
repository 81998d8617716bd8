/*
 * Gives full-screen video a nested navigator with a single screen, which receives the params that
 * `VideoTile` sends along when pressed.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { VideoStackScreens } from '@/core/routes';
import { HeaderOptions } from '@/ui/headers/headerOptions';
import { VideoScreen } from './VideoScreen';

const Stack = createStackNavigator();

export const VideoStack = () => (
  <Stack.Navigator screenOptions={HeaderOptions}>
    <Stack.Screen component={VideoScreen} name={VideoStackScreens.VIDEO} />
  </Stack.Navigator>
);
