import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './state';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

export const useAppSelector = useSelector.withTypes<RootState>();

/** The value of a selector that takes an argument beside the state. */
export function useParametricSelector<Argument, Value>(
  selector: (state: RootState, argument: Argument) => Value,
  argument: Argument,
): Value {
  return useAppSelector((state) => selector(state, argument));
}

/** As `useParametricSelector`, with a memoised selector of the component's own. */
export function useSelectorFactory<Argument, Value>(
  factory: () => (state: RootState, argument: Argument) => Value,
  argument: Argument,
): Value {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new argument wants a fresh memory
  const selector = useMemo(factory, [factory, argument]);
  return useParametricSelector(selector, argument);
}
