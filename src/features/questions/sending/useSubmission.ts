import { useAppDispatch } from '@/core/store/hooks';
import type { Author } from '../api';
import { submitAnswerReply, submitAnswerToQuestion, submitProductQuestion } from '../operations';

/** A finished text that only needs an author, with the question or answer it belongs to. */
export type Submission = { text: string; productId: string } & (
  | { isQuestion: true }
  | { isQuestion?: false; isReply: true; answerId: number; parentReplyId: number }
  | { isQuestion?: false; isReply?: false; questionId: number }
);

interface Callbacks {
  onSuccess: () => void;
  onError: (reason: string) => void;
}

/** Returns a function that sends a question, answer or reply. */
export function useSubmission(submission: Submission, callbacks: Callbacks) {
  const dispatch = useAppDispatch();
  const { productId, text } = submission;

  return (user: Author) => {
    if (submission.isQuestion) {
      return dispatch(submitProductQuestion({ payload: { productId, text, user }, ...callbacks }));
    }
    if (submission.isReply) {
      const { answerId } = submission;
      // The server expects `parentReplyId` only for a reply to another reply.
      const parentReplyId = submission.parentReplyId === answerId ? null : submission.parentReplyId;
      const payload = { answerId, parentReplyId, text, user };
      return dispatch(submitAnswerReply({ payload, ...callbacks }));
    }
    const payload = { productId, questionId: submission.questionId, text, user };
    return dispatch(submitAnswerToQuestion({ payload, ...callbacks }));
  };
}
