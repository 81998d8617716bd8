import { useAppDispatch } from '@/core/store/hooks';
import type { Author } from '../api';
import { submitAnswerReply, submitAnswerToQuestion, submitProductQuestion } from '../operations';

/** A text that is ready but for its author, and where it belongs. */
export type Submission = { text: string; productId: string } & (
  | { isQuestion: true }
  | { isQuestion?: false; isReply: true; answerId: number; parentReplyId: number }
  | { isQuestion?: false; isReply?: false; questionId: number }
);

interface Callbacks {
  onSuccess: () => void;
  onError: (reason: string) => void;
}

/** Sends a question, an answer or a reply. */
export function useSubmission(submission: Submission, callbacks: Callbacks) {
  const dispatch = useAppDispatch();
  const { productId, text } = submission;

  return (user: Author) => {
    if (submission.isQuestion) {
      return dispatch(submitProductQuestion({ payload: { productId, text, user }, ...callbacks }));
    }
    if (submission.isReply) {
      const { answerId } = submission;
      // The service wants to be told only of a reply that is replied to, not of the answer.
      const parentReplyId = submission.parentReplyId === answerId ? null : submission.parentReplyId;
      const payload = { answerId, parentReplyId, text, user };
      return dispatch(submitAnswerReply({ payload, ...callbacks }));
    }
    const payload = { productId, questionId: submission.questionId, text, user };
    return dispatch(submitAnswerToQuestion({ payload, ...callbacks }));
  };
}
