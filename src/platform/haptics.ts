import * as Feedback from 'expo-haptics';
import { guarded } from './optionalModule';

const play = (feedback: () => Promise<void>): void => {
  guarded('Haptic feedback', feedback);
};

/** Short vibrations as feedback. */
export const HapticFeedback = {
  selection: (): void => play(Feedback.selectionAsync),
  light: (): void => play(() => Feedback.impactAsync(Feedback.ImpactFeedbackStyle.Light)),
  medium: (): void => play(() => Feedback.impactAsync(Feedback.ImpactFeedbackStyle.Medium)),
  heavy: (): void => play(() => Feedback.impactAsync(Feedback.ImpactFeedbackStyle.Heavy)),
  success: (): void =>
    play(() => Feedback.notificationAsync(Feedback.NotificationFeedbackType.Success)),
  warning: (): void =>
    play(() => Feedback.notificationAsync(Feedback.NotificationFeedbackType.Warning)),
  error: (): void =>
    play(() => Feedback.notificationAsync(Feedback.NotificationFeedbackType.Error)),
};
