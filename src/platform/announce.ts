import { AccessibilityInfo } from 'react-native';

/** Makes a screen reader say something that isn't written on the screen. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);

/** Announces a window or an error that has appeared. */
export const announceOnPhones = announce;
