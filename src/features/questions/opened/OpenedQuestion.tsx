/*
 * Requests one question by its id and passes it to a render function once the store has it. The
 * request is made on mount and for each new id, even if a copy is already stored; that copy stays
 * visible meanwhile, also if the request fails.
 */
import { type ReactNode, useEffect } from 'react';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import type { QuestionsModel } from '../models';
import { getProductQuestionById } from '../operations';
import { selectProductQuestionByIdDetails, selectProductQuestionFailure } from '../selectors';

interface OpenedQuestionProps {
  questionId: number;
  children: (question: QuestionsModel) => ReactNode;
}

/** Loads a question with all its answers, then renders its children. */
export function OpenedQuestion({ questionId, children }: OpenedQuestionProps) {
  const dispatch = useAppDispatch();
  const question = useParametricSelector(selectProductQuestionByIdDetails, questionId);
  const failure = useParametricSelector(selectProductQuestionFailure, questionId);
  const load = () => dispatch(getProductQuestionById(questionId));

  // Dispatches directly instead of calling `load`, which is a new function on each render and as a
  // dependency would repeat the request every time.
  useEffect(() => {
    dispatch(getProductQuestionById(questionId));
  }, [dispatch, questionId]);

  if (question) return children(question);
  if (!failure) return <FullScreenActivityIndicator />;
  return <EmptyDataState onPress={load} subtitle={failure} title="The question didn’t load" />;
}
