import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from './hooks';
import type { Operation } from './operation';
import { type ReadStatus, selectReadStatus } from './reads';

export interface Read extends ReadStatus {
  ask: () => void;
}

/**
 * Returns the status of a read, and `ask` to start it. The data itself is in the operation's slice.
 */
export function useRead<Result, Arg>(read: Operation<Result, Arg>, arg: Arg): Read {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => selectReadStatus(state, read, arg), shallowEqual);
  return { ...status, ask: () => dispatch(read(arg as Arg & undefined)) };
}
