import { watchShopper } from '@/core/store/shopperChange';
import { type AlertButton, type AlertOptions, SystemAlert } from '@/platform/alerts';

let timesIgnored = 0;

/**
 * Ignores the answers to all questions that are still open. Call this when the phone may be in
 * someone else's hands.
 */
export function ignoreOpenQuestions(): void {
  timesIgnored += 1;
}

/**
 * Returns a function that tells whether the phone may have changed hands since: another shopper has
 * signed in, or the wallet was locked.
 */
export function watchHands(): () => boolean {
  const hasLeft = watchShopper();
  const before = timesIgnored;
  return () => hasLeft() || timesIgnored !== before;
}

/**
 * Asks a question in one of the phone's own dialogs. A tap outside the dialog cancels it. The
 * dialog stays open when the shopper signs out, so the next shopper's answer is ignored.
 */
export function ask(
  title: string,
  question: string,
  answers: AlertButton[],
  options?: AlertOptions,
): void {
  const isIgnored = watchHands();
  const ownAnswers = answers.map(({ onPress, ...answer }) => ({
    ...answer,
    onPress: () => isIgnored() || onPress?.(),
  }));
  SystemAlert.show(title, question, ownAnswers, { cancelable: true, ...options });
}

/** Asks before a change that can't be undone. */
export const confirm = (title: string, question: string, yes: string, onYes: () => void): void =>
  ask(title, question, [
    { text: 'Cancel', style: 'cancel' },
    { text: yes, onPress: onYes },
  ]);

/** Like `confirm`, with "Confirm" on the button. */
export const confirmChange = (title: string, question: string, onYes: () => void): void =>
  confirm(title, question, 'Confirm', onYes);
