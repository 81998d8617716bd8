import { SystemAlert } from '@/platform/alerts';

/** Asks before something that can't be taken back. A tap beside the question means no. */
export const confirm = (title: string, question: string, yes: string, onYes: () => void): void =>
  SystemAlert.show(
    title,
    question,
    [
      { text: 'Cancel', style: 'cancel' },
      { text: yes, onPress: onYes },
    ],
    { cancelable: true },
  );

/** As `confirm`, with the usual word for yes. */
export const confirmChange = (title: string, question: string, onYes: () => void): void =>
  confirm(title, question, 'Confirm', onYes);
