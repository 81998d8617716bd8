import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './state';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

export const useAppSelector = useSelector.withTypes<RootState>();

/** Returns the value of a selector that takes an argument besides the state. */
export function useParametricSelector<Argument, Value>(
  selector: (state: RootState, argument: Argument) => Value,
  argument: Argument,
): Value {
  return useAppSelector((state) => selector(state, argument));
}

/** Like `useParametricSelector`, but gives each component a memoized selector of its own. */
export function useSelectorFactory<Argument, Value>(
  factory: () => (state: RootState, argument: Argument) => Value,
  argument: Argument,
): Value {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new argument needs a new selector
  const selector = useMemo(() => factory(), [factory, argument]);
  return useParametricSelector(selector, argument);
}
