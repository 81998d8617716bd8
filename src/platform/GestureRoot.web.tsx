/** In a browser the navigators open and close without gestures. */
export { View as GestureRoot } from 'react-native';
