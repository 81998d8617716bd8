import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const follow = (isOn: boolean) => {
  isReduced = isOn;
};
AccessibilityInfo.isReduceMotionEnabled().then(follow, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Whether the phone or browser is set to reduce motion. */
export const isMotionReduced = (): boolean => isReduced;
