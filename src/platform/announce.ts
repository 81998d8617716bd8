import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say something that the screen doesn't show in words. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);

/** Says what a window is called that has opened. */
export const announceWindow = announce;
