import { AccessibilityInfo } from 'react-native';

/** How long something to press should stay, in milliseconds, as the shopper has set the phone. */
export const recommendedTime = (usual: number): Promise<number> =>
  AccessibilityInfo.getRecommendedTimeoutMillis(usual);
