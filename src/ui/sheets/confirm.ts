import { watchShopper } from '@/core/store/session';
import { type AlertButton, type AlertOptions, SystemAlert } from '@/platform/alerts';

let drops = 0;

/** Ignores the answers to all questions that are open now: someone else may give them. */
export function dropQuestions(): void {
  drops += 1;
}

/**
 * Lets the shopper choose in one of the phone's own boxes, or tap beside it. The phone leaves it open
 * when the shopper has left, so the next one's answer is ignored.
 */
export function ask(
  title: string,
  question: string,
  answers: AlertButton[],
  options?: AlertOptions,
): void {
  const hasLeft = watchShopper();
  const dropsBefore = drops;
  const isIgnored = () => hasLeft() || drops !== dropsBefore;
  const ownAnswers = answers.map(({ onPress, ...answer }) => ({
    ...answer,
    onPress: () => isIgnored() || onPress?.(),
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
