import { watchShopper } from '@/core/store/session';
import { type AlertButton, type AlertOptions, SystemAlert } from '@/platform/alerts';

/**
 * Lets the shopper choose in one of the phone's own boxes, or tap beside it. The phone leaves it open
 * when the shopper has left: the next one's answer counts for nothing.
 */
export function ask(
  title: string,
  question: string,
  answers: AlertButton[],
  options?: AlertOptions,
): void {
  const hasLeft = watchShopper();
  const ownAnswers = answers.map(({ onPress, ...answer }) => ({
    ...answer,
    onPress: () => hasLeft() || onPress?.(),
  }));
  SystemAlert.show(title, question, ownAnswers, { cancelable: true, ...options });
}

/** Asks before something that can't be taken back. */
export const confirm = (title: string, question: string, yes: string, onYes: () => void): void =>
  ask(title, question, [
    { text: 'Cancel', style: 'cancel' },
    { text: yes, onPress: onYes },
  ]);

/** As `confirm`, with the usual word for yes. */
export const confirmChange = (title: string, question: string, onYes: () => void): void =>
  confirm(title, question, 'Confirm', onYes);
