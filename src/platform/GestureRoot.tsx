/** Stands around the whole app, so that the navigators feel a finger. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
