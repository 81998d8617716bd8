import { AccessibilityInfo } from 'react-native';

/** Makes a screen reader say something that isn't written on the screen. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);

/** Announces the name of a window that has opened. */
export const announceWindow = announce;
