import { watchShopper } from '@/core/store/session';
import { SystemAlert } from '@/platform/alerts';

/**
 * Asks before something that can't be taken back. A tap beside the question means no, and so does
 * any answer after the shopper has left: the phone leaves its boxes open.
 */
export function confirm(title: string, question: string, yes: string, onYes: () => void): void {
  const hasLeft = watchShopper();
  SystemAlert.show(
    title,
    question,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: yes, onPress: () => hasLeft() || onYes() },
    ],
    { cancelable: true },
  );
}

/** As `confirm`, with the usual word for yes. */
export const confirmChange = (title: string, question: string, onYes: () => void): void =>
  confirm(title, question, 'Confirm', onYes);
