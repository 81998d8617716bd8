import { AccessibilityInfo } from 'react-native';

/** How long a temporary button should stay, in milliseconds, according to the phone's settings. */
export const recommendedTime = (usual: number): Promise<number> =>
  AccessibilityInfo.getRecommendedTimeoutMillis(usual);
